/** Where the teacher looks on the trip. */
import { eyes as farEyes } from '../../cast/teacher/eyes.ts';
import { eyesWith, tenseBrows } from '../../cast/teacher/looks.ts';

/** Worried, in the far jeep. */
farEyes('fsfeer34_tense', -14.6, 14.6, 5.4, true);

const { eyes, calm } = eyesWith('', 'TeacherEyeBall');
const raised = () => calm(-20.5);

eyes('maincharactereyekids', 0, 0);
const worried = tenseBrows('Symbol33copy', 'Symbol34copy')(8, -19);
eyes('maincharactereye_tense', 0, 0.6, worried);
// at the frog on her palm, at the one in the pond
eyes('maincharactereye_lookfrog', -0.6, 4);
eyes('fsfeer_lookelephant_001', 3, 4);
// at a child who cries: beside her, behind her, beside the jeep
eyes('teacherConcernedLeft', -4, 1, worried);
eyes('teacherConcernedHighLeft', -3.4, -2.8, worried);
eyes('teacherConcernedRight', 4, 1.4, worried);
// to the left: at Rilou, at the monkey on the jeep, up at the giraffe or the back seat
eyes('fsfeer3s', -4, 1);
eyes('fsfeer34_JIPMONKEY', -4, 0, raised());
eyes('fsfeer34_LOOKGIRAF', -3.4, -2.8, raised());
// to the right: at the children, the same through a camera, up into the tree
eyes('fsfeer34_JASMIN', 4, 0.4);
eyes('fsfeer_lookelephant', 4, 0, calm(-17));
eyes('fsfeer34_LOOKMONKEY', 3.6, -2.4, raised());

import type { SoundId } from '../../library/index.ts';

/**
 * The timing of the voices: for each speaker and recording, the mouth on every tick of it. What the children say together is
 * listed for each of them. When a recording is replaced, `voices.test.ts` tells which row no longer fits.
 * A child has another mouth in the quizzes, and so other rows: `…InQuiz`, each of which becomes a label of that mouth.
 *
 * `.` shut, `h` half open, `e` "ee", `o` "oh", `a` "ah"; `x` speaking, for a mouth that goes through shapes of its own.
 */
export const voices = {
  teacher: {
    teacherGoodMorningSound: 'hooh..oohhheehhhh......hhehhhhhaahhh',
    focusSound: 'hhehhhhhaahhh.....heeehhh..eehhhahhhaaaaahha..ahhhhhhh',
    teacherThankuSound: '.aaaahhheeeoooo.....eehhhhheehoooo...........oehhhhaaahha..ahhehhheeeehhhh',
    teacherGoodSound: 'hoooohh',
    okKidsSound: 'oohhheeeeeeee....hheehhhhhhhhahhhhoooohhhhaaaahhhh',
    petTSound: 'hheehhh..eeeh..a..heeehaaahha..ahhhhhhh',
    wildTSound: 'hheehhh..eeehhhaoooaaeehhhaaahha..ahhhhhhh',
    farmTSound: 'hheehhh..eeehhhahhhaahh..aaaaha..ahhhhhhh',
    whichAnimTSound: 'ooehhhaaaaha..ahheehhheeehhhh',
    watZDisSound: 'ooaheehhheeeehhhh',
    yesTSound: 'eeeeeehhhh...aaehheeehhhhh',
    brilliantTSound: 'hhehheeeahh',
    noTSound: 'hooooooo.....hhoooooo',
    rightTeacherSound: 'haaehhhooaaaahhh......hhaaaaaahhhh',
    veryGoodTSound: '.ehhehhooooohh',
    correctTSound: 'hhooeeh',
    mouseTSound: 'eehhhaa..aaaohhhh',
    whoMISound: '.ooo..aaeooehh.aae..aooh....ohhhhahhhheeeeehhhh',
    welldoneSound: 'ooeehhhaaaahhh...........eeoohheeheeee',
  },
  rilou: {
    kidsGoodMorningSound: 'xxxx..xxxxxxxxxxx.......xxxxxxxxxxxx',
    rilouTurtleSound: 'xxxxxxxxxxxxxxxxx',
    rilouCowSound: 'xxxxxxxxxxxxx....xxxxxxx..xxxxxxx',
    piggyBankSound: '.xxx..xxxxxxxx..xxxxxxxxxx',
    rilouOkSound: 'xxxxxxxxxxxxxx......xxxxxxxxxxx',
    rilouLeopardSound: 'xxxx.xxxxxxxx',
    rilouElephantSound: 'xxxxxxxxxxxx',
    rilouDogSound: 'xxxxxxxxxxxxxxxxxxxxxx..xxxxxxxxx',
    rilouSorrySound: 'xxxxxxxxxxxx',
    yesSound: 'xxxxxxxxxx.xxxxxxxxxxx',
    rilouNoSound: 'xxxxxxxx',
    talkSound: '.xxx.xxxxxxxxxxxxx.....xxxxxxxxxxx......xxxxxxx..xxxx',
    prayerSound:
      '.xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx..xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx......xxxxxxxxxxxx' +
      'xxxxxxxxxxxxxxx...xxxx..xxxxxxxxxxxxxxxxxxxxxxxxxx.........xxxxxxxxxxxxxxxxxxxx.xxxxxxxx',
  },
  rilouOnTrip: {
    giraffeHSound: '.hahhhaaaaaaaaaaah',
    hippoHSound: 'aehhhhooo...ahee.hoooooo...hheeeha..aaaaaa',
    babyEHSound: '.hhhaahhhaahhh.oohh.heee.eeeeeeehaahhhaah',
    byeSound: 'aaaaaaaaaeeeee',
  },
  rilouInQuiz: {
    oddInPetSound: 'oehhhhooaaaahhh......eehhhaaaaha..heeehhaaaahaa..hhhhh',
    foodRilouSound: 'hheehhh..heeehhaaaaaahha..ahhhhhhhh.........ooooo....eeehhhoooaaaa',
    quest1RilouSound: '..heeehhh.....heeeehhh..........hhoooo.....eeehhhhhheeeeeehhhh',
    quest2RilouSound: 'hhaaaaaa........hhaaaaaa.................oooeeeehhhhhaaahhaah..hh',
    quest3RilouSound: 'oooeeeeeh....oooeeeee............ooooo.....eehhh..eeehhhhh',
    quest4RilouSound: '.oooooohhhhh........oooooohhhhh............hoooo.....eeehhhheeeehhhh',
    quest5RilouSound: 'hhh..oeeeehh....hhh..oeeeehhh..........hooooo.....eehhhhheeehhhhh',
    superbHSound: '.hhhoo..hoooooo.ha',
    awesomeHSound: 'oohhhheeehhh',
    correctHSound: 'hhoooeh',
    wrongHSound: 'oooo......ooooooo',
    comeonSound: 'haa..aaaaaahhh',
    rilouNoSound: 'hooooooo',
  },
  jas: {
    jasSheepSound: 'aaaaaaaa..aa',
    jasTigerSound: 'aaaaaoooooo',
    jasRabbitSound: 'aaaaaaaaaaaaaa.aaa',
    jasOKSound: 'ooaaaaaaaaaaa.....aaaaaoooooo',
    jasNoSound: 'oooooooo',
    eagleJSound: 'oooooo......aaaaaaaaaaaaaaaaaa',
    monkeyJSound: 'a..aaaaaaaaaaa',
    byeJasSound: '.aaaaaaaaaaaaa',
    kidsGoodMorningSound: 'oooo..oooaaaaaaaa.......aaaaaooooooo',
    prayerSound:
      '.aaaaaaaaaoooooaaaaooooooooaaaoooaaaaaaaaaaa..aaaaaaooooaaaaaaaaaaaooooooooooo......aaaaaaaaaaaa' +
      'aaoooaaaaaaaaaa...aaaa..aaaaaaaaaaaaaoooaaaaaaaaaa.........aaaaaaaaaaoooooaaaaa.oooooooo',
  },
  jasInQuiz: {
    oddInWildSound: 'oehhhhooaaaahh.....eehhhhaaahaaoooaaeehhhaaaaha..ahhhhh',
    habitatJasSound: 'eehhooeeeaaahha..ahhhhaahhahhhoooo...............ooooo.....hehhhoooeehhhhh',
    quest1JasSound: '.hoohhhehhhhhheehhhaahhhhaaaehhhhaaaahhhh',
    quest2JasSound: '.oooooooohhhhhheehhhehhaaaaaeehhaaahhhhhhooooooo',
    quest3JasSound: '..oooeehh.eehhaahhhheehhheeehhhhhaaahhhahhhhh',
    quest4JasSound: '.hoohhhehhhhhheehhhehhahhaaa..eeehhhoooooh',
    quest5JasSound: '.hoohhhehhhhhheehhhaahhhhhhaaaehhaaahhaaaee',
    superbJSound: 'hhhooo..hooooo.ha',
    correctJSound: 'hhooeeh',
    awesomeJSound: 'oohhhheehhh',
    wrongJSound: 'aaaaa.....ooooo',
    jasNoSound: 'hooooooo',
  },
  liam: {
    liamPigSound: '.aaaaa',
    liamOKSound: 'oooaaaaaaaaaa......aaaaaoooooo',
    liamRabbitSound: 'aaaaaa.aaa',
    liamLionSound: 'aaaaaaaaaaa',
    elephantLSound: 'aaaaaaaaaaaaaa',
    leopardLSound: 'aaaoooooooaaaaaa.oooooooooooooooooooooaaaaaaaaaaaaaaa',
    byeLiamSound: 'aaaaaaaaaaaaa',
    kidsGoodMorningSound: 'oooo..oooaaaaaaaa.......aaaaaooooooo',
    prayerSound:
      '.xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx..xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx......xxxxxxxxxxxx' +
      'xxxxxxxxxxxxxxx...xxxx..xxxxxxxxxxxxxxxxxxxxxxxxxx.........xxxxxxxxxxxxxxxxxxxx.xxxxxxxx',
  },
  liamInQuiz: {
    oddInFarmSound: 'oohhhhooaaaahhh.....eehhhhaaahaahhaaahh.aaaahha..ahhhh',
    productLiamSound: 'ooahhhooooaaaaha..ahhhhhhehaaaahhhhh.....hheehhh..aaaeehhaaaoo',
    quest1LiamSound: 'ooahhhooooooeeheeehhhhha..a..heehha',
    quest2LiamSound: 'ooah..aaahhha.eeeee.......eeeeehhh',
    quest3LiamSound: 'ooah..aaahhhhheehhhhheeeeeeee',
    quest4LiamSound: 'ooah..aaahhhahhaaaoohhehaaahhhhhahhheeehhh..h',
    quest5LiamSound: 'ooahhhhhoohhaaaahhahhhheeeee.ha',
    superbLSound: 'hhhooo..hooooo.haa',
    correctLSound: 'hhooeeh',
    awesomeLSound: 'oohhhheehhh',
    noLiamSound: 'hoooooo',
    wrongLSound: 'aaaaa.....oooooo',
  },
} as const satisfies Record<string, Partial<Record<SoundId, string>>>;

/** The children's greeting starts at this frame of each one's clip. */
export const greetingStarts = 14;

/** A recording, and the frame of a clip at which it starts. */
export type Cue<Speaker extends keyof typeof voices> = readonly [voice: keyof (typeof voices)[Speaker], start: number];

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
    teacherGoodMorningSound: 'hoo..ooooohheeeehh.....hheeehhooaaeehhh',
    focusSound: 'hheeehhooaaeehhhh.....eehh....heeh.oo.heaaaahee..ooooohhhhhh',
    teacherThankuSound: '.haaahh.hooooooo.....heeehheeehooooooo....oeehhhaaahee..ooohhehheehhhh',
    teacherGoodSound: 'hooooh',
    okKidsSound: 'ooo..haaaeeehh....heehh.hhhhaaaah.aaaoooh.haaaaahhhhh',
    petTSound: 'eeehh.eeeehh..hh..eeh...aaaahee..oooohhh',
    wildTSound: 'eeehh.eeeeh...hhooaaaaehh..aaahee..oooohhhh',
    farmTSound: 'eeehh.eeeeh...hh..aaaah...aaahee..oooohhh',
    whichAnimTSound: 'oeehhhaaahee..ooohhehheeehhhh',
    watZDisSound: 'ooaahheeh.heeehhhh',
    yesTSound: 'heeeehhhh......aaaeehheeeeehhh',
    brilliantTSound: '.oeehheeeaahhhh',
    noTSound: 'haaoooooo.....haaoooooo',
    rightTeacherSound: 'haaaehhh.ooaaahhh....hhaaahhhh',
    veryGoodTSound: '.eeehheeh.hooooh',
    correctTSound: '.hooheeehh',
    mouseTSound: 'eehhha.aaaaoooohhhh',
    whoMISound: 'ooooaaah.aaaeh.oeeh.aae.aah....hoooh..heeeeehh',
    welldoneSound: '.oeeeeh..aaaahh.......hooo.heeh.eeh',
  },
  rilou: {
    kidsGoodMorningSound: 'xxxxx.xxxxxxxx..xxxxxxxxx......xxxxxx..xxxxx',
    rilouTurtleSound: '.xxxxxx..xxxxxx',
    rilouCowSound: 'xxx..xxxxxx..xxxxxx.....xxxxxxxxx',
    piggyBankSound: 'xxxxxxx..xxx.xxx..xxxxxxxxx',
    rilouOkSound: 'xxxx..xxxxxxxx......xxxxx.xxxxx',
    rilouLeopardSound: 'xxxxxx..xxxxxx',
    rilouElephantSound: 'xxxxxxx...xxxxxx',
    rilouDogSound: 'xxx.xxxx...xxxxxx.....xxxxxxxxx',
    rilouSorrySound: '..xxxxxx.xxxx',
    yesSound: 'xxxxxxx.......xxxxxxx',
    rilouNoSound: 'xxxxxxxx',
    talkSound: 'xxxxx.xxxxxxxxxxx.......xxxxx.xxxxx.....xxxxxxx.xxxxxx',
    prayerSound:
      '..xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx.....xxx..xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx.....xxxxxxxx' +
      'xxxxxxxxxxxxxxxx......xxxxxxxxxxxxxxxxxxxxxxxxxxxx........xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx',
  },
  rilouOnTrip: {
    giraffeHSound: 'hheehaaaaaaaaaaeh',
    hippoHSound: 'aah...hooaahhheh..ee.hoh..eeh.ah.haaaaah',
    babyEHSound: '...aa.hhha....ooooooh.heeh.eeh.heeheeh...aaah',
    byeSound: 'haaaaaaeeeeehh',
  },
  rilouInQuiz: {
    oddInPetSound: 'oeeh.hooaaahh..haaaaeh.hh..eeh....aaaaheehhoooooh',
    foodRilouSound: 'heeh.....heeeh...hhh.aaaaheehhooooh......oooheeeh.....ooaaah',
    quest1RilouSound: '.heeeeh.........heeeh.........ooooheeeh.......heeeeeh',
    quest2RilouSound: '.haaaoh...........haaaoh.........ooooheeeh.....haaaahhooooh',
    quest3RilouSound: 'ooaaaahh......ooaaaahh.......hoooo.eeeh......heeehh',
    quest4RilouSound: '.hoooohhhh......hooooohhh.....hoooo.eeeh......heeehh',
    quest5RilouSound: '....ooeeeeeh............ooeeeeeh.........hoooo.eeeh......heeehh',
    superbHSound: '.hoooh...haaaaaaahh',
    awesomeHSound: 'haaaahhhhaaaahh',
    correctHSound: '.ooohheeeeh',
    wrongHSound: '.oooo.....ooooooo',
    comeonSound: '.haah.aaaooohh',
    rilouNoSound: 'hoooooooo',
  },
  jas: {
    jasSheepSound: 'oooaaaaaaaa',
    jasTigerSound: '.aaaaaa..aaooo',
    jasRabbitSound: 'aaaaa..oaaaa.aaa',
    jasOKSound: 'ooo..aaaaaaaa......aaaa..aoooo',
    jasNoSound: 'ooooooooo',
    eagleJSound: 'oooooo.......aaa..aaa..aaaa.oooo',
    monkeyJSound: 'aaa.aaaaaaa..aaaaaaaa',
    byeJasSound: '.aaaaaaaaaaaaa',
    kidsGoodMorningSound: '.ooo..oooooaaa.aaaa.aaaa........aaaa...aaooo',
    prayerSound:
      '..aaaaa..oooo..aa.aa...aaaaa..oooo..aaaaa.......aa...ooo.aaa..ooo.aaaa...ooooo.aaaa......aa..ooo' +
      '..aaaa..ooo.aaa........aa....oooo...aaaa..aaaa.oooo.......aaaaa..ooo..aaa..oooo..aaaaaaaa',
  },
  jasInQuiz: {
    oddInWildSound: 'oee.hhoaaahh.haaaa..aaooaaaeehh..haaaheehhoooo',
    habitatJasSound: 'eee.heeaaahee.ooohhhaahhah.hooooooohh.....hoooheeeeh....ooeeeeaaaahh',
    quest1JasSound: 'hoooheeeh...hheeeeeaahh.....aah.hhaaeh..haaaaaah.hh',
    quest2JasSound: 'hooooaaaooh..h.heeeeaaheehheeaahhheehhhhhaaaooooo',
    quest3JasSound: 'hoooeehh..eeeh......haahheee..heehhaah.haaaahooo',
    quest4JasSound: 'hoooheeeeh..hheeeeeeaaahh.....heehah.haaah..eeehhhaaaah',
    quest5JasSound: 'hoooheeeh...hheeeeeaahh.....aah..haaaeehhah..haaaaeeeh',
    superbJSound: '.hoooh...aaaaaahhh',
    correctJSound: '.ooohheeeh',
    awesomeJSound: 'aaaaohhhaaaahh',
    wrongJSound: '.aaah....oooooo',
    jasNoSound: 'haaoooooo',
  },
  liam: {
    liamPigSound: '.aaaaao',
    liamOKSound: '..oooo.aaaaaa.......aaa..oooo',
    liamRabbitSound: 'ooaaaaa..aao',
    liamLionSound: 'oaaaaaaooaao',
    elephantLSound: '..aaaoaa...aaaao',
    leopardLSound: 'aaaa...oooaaoaaa..aao.....ooooooo..oooo..aa.aaaaaa',
    byeLiamSound: '..aaaaaaaao',
    kidsGoodMorningSound: 'oooo..ooooaaa..aaaaaaaaaa.......aaaa....oooo',
    prayerSound:
      '..xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx.......xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx.....xxxxxxx' +
      'xxxxxxxxxxxxxxxx......xxxxxxxxxxxxxxxxxxxxxxxxxxxx........xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx',
  },
  liamInQuiz: {
    oddInFarmSound: 'ooeeh.h.oaaheeh.haaaohha..haaaah..haaahee.ooooh',
    productLiamSound: 'ooaaah..hoohaaaheeh.ooh..heh.aaah........heeeh.....haaeeh...aaaaooh',
    quest1LiamSound: 'ooaaahh..hoooeeeeh..eeh....hooh.heh...eeeeh',
    quest2LiamSound: 'ooaaahh..hh..hh.heeee..haaeeh',
    quest3LiamSound: 'ooaaahh..hh..hh.heeeehhaaaeeeeh',
    quest4LiamSound: 'ooaaahh..hh..hh..aaaaoo.heh.haah...oo.hoeeeehhh',
    quest5LiamSound: 'ooaaahh..hoooooh.haaahhehoooeeeeeh',
    superbLSound: '.hoo..haaaah',
    correctLSound: '.ooohaaaeh',
    awesomeLSound: '..aaaaheehaah',
    noLiamSound: 'haaoooooo',
    wrongLSound: 'aaa..aaoooo',
  },
} as const satisfies Record<string, Partial<Record<SoundId, string>>>;

/** The children's greeting starts at this frame of each one's clip. */
export const GREETING_STARTS = 14;

/** A recording, and the frame of a clip at which it starts. */
export type Cue<Speaker extends keyof typeof voices> = readonly [voice: keyof (typeof voices)[Speaker], start: number];

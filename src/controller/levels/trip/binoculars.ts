import type { BinocularsCallback } from '../../../library/story/trip.ts';
import { buildSymbol, type Clip } from '../../../stage/clip.ts';
import { showHint } from '../../rules/hints.ts';
import { allAtRest, cheer, decideFirstAction, pose, type Sequence, type Trip, turnedTo, waitsAnew } from './trip.ts';

/** Each close-up by the name under which it is kept, with its place in the holder. */
const zoomScreens = {
  liamZoomScreen: { symbol: 'LiamZoomScreen', x: 119.9, y: -31.3 },
  rilouZoomScreen: { symbol: 'RilouZoomScreen', x: -786.7, y: -87.25 },
} as const;
type ZoomScreen = keyof typeof zoomScreens;

/** After the first animal Liam finds a leopard with his binoculars, and Rilou a hippo. */
export function binoculars(trip: Trip): Sequence<BinocularsCallback> {
  const { state, stage, children: park } = trip;

  /** A close-up fills the stage: what lies behind it needn't be drawn. */
  function showPark(visible: boolean): void {
    park.bg1.alpha = park.car.alpha = visible ? 1 : 0;
  }

  /** Whoever looks lowers the binoculars unseen, and comes back with arms at rest. */
  function zoomIn(name: ZoomScreen, looker: 'liam' | 'baby'): void {
    if (state[name]) return;
    const { symbol, x, y } = zoomScreens[name];
    const screen = Object.assign(buildSymbol(stage.world, symbol) as Clip, { x, y });
    state[name] = screen;
    park.blankMC.add(screen);
    screen.playFrom(1);
    showPark(false);
    pose(trip, { [looker]: 'normal' });
  }

  /** The park is just as the child last saw it. */
  function zoomOut(name: ZoomScreen): void {
    if (state[name]) park.blankMC.remove(state[name]);
    state[name] = undefined;
    showPark(true);
  }

  return {
    actions: {
      l_Dbino: {
        press: park.hitLiam,
        showPress: 'liam1',
        ...waitsAnew(trip, 'L'),
        done() {
          state.isBino = true;
          pose(trip, { liam: 'see_bino' });
        },
      },
      h_Dbino: {
        press: park.hitLiam,
        showPress: 'liam1',
        carry: park.dragObj,
        as: 'bino1',
        leaves: true,
        taken: () => pose(trip, { liam: 'normal_woBinoculars' }),
        onto: park.hitBaby,
        showGoal: 'baby1',
        glidesTo: { x: 286, y: 294, scale: 0.7 },
        done: () => pose(trip, { baby: 'bino' }),
      },
    },
    story: {
      liamCleopard: () => zoomIn('liamZoomScreen', 'liam'),
      sawLeopard() {
        zoomOut('liamZoomScreen');
        pose(trip, { ...turnedTo.liam, liam: 'saw_leopard' });
      },
      liamSaidLeopard: () => pose(trip, { ...turnedTo.rilou, baby: 'think1' }),
      checkLeopard() {
        pose(trip, { baby: 'normal' });
        showHint(trip, 'H', 'h_Dbino');
      },
      // she looks for the leopard too, and finds the hippo
      babyCleopard: () => zoomIn('rilouZoomScreen', 'baby'),
      sawHippo() {
        zoomOut('rilouZoomScreen');
        pose(trip, { ...turnedTo.rilou, baby: 'saw_hippo' });
      },
      babySaidHippo() {
        state.currentAnimal = undefined;
        cheer(trip, { children: 'clap', baby: 'clap3', teacher: 'laugh' }, () => {
          pose(trip, allAtRest);
          decideFirstAction(trip);
        });
      },
    },
  };
}

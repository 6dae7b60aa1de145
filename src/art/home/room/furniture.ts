import { clip, named, part, pictures, standStill } from '../../../library/index.ts';

pictures({
  /** the long front table */
  table1: ['_60', -471.2, -219.1, { scale: [0.768, 0.765] }],
  /** the open half of the shelf */
  movgap: ['_100', 0, 0, { scale: 0.3 }],
});

/** The front table, as the room and Rilou's own clips place it. */
clip('Symbol27_1', { layers: part('table1', 418, 52.6, { scale: 1.002, inStep: 0 }) });

/** The small shelf by the door, empty and as the room has it. */
clip('emptyShelf', { layers: [part('movgap', 65.9, 55.4, { about: [19.1, 46.1] }), part('_101', -1.8, -2.5, { scale: 0.3 })] });
clip('NEWSMALLTABLE', {
  layers: [named({ shelf_obj: part('insidetoy_01', 54.6, 75.3, { scale: 0.8, about: [22.8, 11.8] }) }), part('emptyShelf')],
});

/** The door, closed. */
clip('door01', { layers: part('_94', -43.6, -153.8, { scale: 0.5 }), scripts: { 0: standStill } });

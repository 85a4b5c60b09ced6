/*
 * Draws the tea table where guests chat: room, cloth, cup, sweets, paper slip and the lines with
 * pegs.
 */
import { at, drawing } from '../../art/kit/svg.ts';
import { clothesLine, macarons, slip, tablecloth, teacup, teaRoom } from '../../art/places/shops/teaTable.ts';
import type { Pictures } from '../../types.ts';

/**
 * The number of pegs names the file: [92, 280, 468] becomes line_3.png, so two lists of equal
 * length would overwrite each other. The room's shift of 120 and 60 is also passed to teaRoom;
 * change both together.
 */
export default {
  'ui/places/chat/room.jpg': () => drawing(960, 420, at(120, 60, teaRoom(720, 360, 120, 60))),
  'ui/places/chat/cloth.png': () => drawing(960, 1300, tablecloth(960, 1300)),
  'ui/places/chat/cup.png': () => drawing(160, 130, teacup(74, 106), { scale: 2 }),
  'ui/places/chat/macarons.png': () => drawing(140, 80, macarons(70, 62), { scale: 2 }),
  'ui/places/chat/slip.png': () => drawing(640, 330, slip(640, 330)),
  ...Object.fromEntries(
    [[280], [186, 374], [92, 280, 468]].map(pegs => [
      `ui/places/chat/line_${pegs.length}.png`,
      () => drawing(560, 60, `<g transform="translate(0 8)">${clothesLine(560, pegs)}</g>`, { scale: 2 }),
    ]),
  ),
} satisfies Pictures;

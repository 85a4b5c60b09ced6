import { at, C, drawing } from '../../art/kit/svg.ts';
import { cargoShip, net, pass, skyWay } from '../../art/places/days/airMail.ts';
import {
  BRANCH,
  blossom,
  branch,
  dayLeaf,
  morning,
  peony,
  plantLabel,
  sap,
} from '../../art/places/days/blossomBranch.ts';
import type { Pictures } from '../../types.ts';

const TONES = {
  mint: [C.mint[200], C.mint[400]],
  blush: [C.blush[200], C.blush[400]],
  gold: [C.gold[200], C.gold[400]],
  lilac: [C.lilac[200], C.lilac[300]],
  sky: [C.sky[200], C.sky[500]],
  off: [C.plum[200], C.plum[300]],
} as const;
export default {
  'ui/places/task/morning.jpg': () => drawing(720, 1280, morning(720, 1280)),
  'ui/places/task/branch.png': () => drawing(BRANCH.w, BRANCH.h, at(BRANCH.left, 0, branch())),
  'ui/places/task/sap.png': () => drawing(BRANCH.w, BRANCH.h, at(BRANCH.left, 0, sap())),
  ...Object.fromEntries(
    (['bud', 'ready', 'open'] as const).map(s => [
      `ui/places/task/${s}.png`,
      () => drawing(140, 140, blossom(s), { scale: 1.5 }),
    ]),
  ),
  'ui/places/task/peony.png': () => drawing(260, 260, peony(), { scale: 1.5 }),
  ...Object.fromEntries(
    (['on', 'off', 'closed'] as const).map(s => [
      `ui/places/task/day_${s}.png`,
      () => drawing(88, 100, dayLeaf(s), { scale: 2 }),
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(TONES).flatMap(([n, t]) => [
      [`ui/places/task/label_${n}.png`, () => drawing(680, 144, at(4, 4, plantLabel(672, 128, t)))],
      [`ui/places/task/pass_${n}.png`, () => drawing(680, 144, at(4, 4, pass(t, { used: n === 'off' })))],
    ]),
  ),
  'ui/places/task/sky.jpg': () => drawing(720, 1280, skyWay(720, 1280)),
  'ui/places/task/ship.png': () => drawing(720, 300, cargoShip()),
  'ui/places/task/net.png': () => drawing(110, 110, net(), { scale: 2 }),
} satisfies Pictures;

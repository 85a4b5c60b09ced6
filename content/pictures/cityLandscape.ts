import { at, drawing } from '../art/kit/svg.ts';
import { balustrade, CANAL, canal } from '../art/scenes/canal.ts';
import { slimTree, tree } from '../art/scenes/green.ts';
import { DAY, type Light, NIGHT } from '../art/scenes/light.ts';
import { lamp } from '../art/scenes/pavement.ts';
import { MAP } from '../art/scenes/plan.ts';
import { front, HEDGE, heaven, land, TOWERS, towers } from '../art/scenes/street.ts';
import type { Drawing, Pictures } from '../types.ts';

/** As wide as the widest screen. */
const SKY = 960;

/** A picture with the ground line near its lower edge, for what stands on it. */
const standing = (width: number, height: number, body: string, below = 10) =>
  drawing(width, height, at(width / 2, height - below, body));

/** The landscape of the city, by day (1) and by night (2). */
const LAYERS: Record<string, (light: Light) => Drawing> = {
  'scene_sky.jpg': L => drawing(SKY, MAP.height, heaven(L, SKY)),
  'bgBuiding.png': L => drawing(TOWERS.width, TOWERS.height, towers(L)),
  'scene_land.png': L => drawing(MAP.width, MAP.height - MAP.ground + 2, land(L)),
  'scene_front.png': L => drawing(MAP.width, HEDGE, front(L)),
  'bridge_bg.png': L => standing(CANAL.width, CANAL.height, canal(L), 0),
  'bridge.png': L => standing(300, 170, balustrade(L)),
};

/** What stands along the street. The lamps count as trees: they are planted just so. */
const TREES: Record<string, (light: Light) => Drawing> = {
  'tree_green.png': L => standing(252, 332, tree(0, 0, L, { h: 320, kind: 'green', seed: 20 }), 12),
  'tree_blossom.png': L => standing(252, 332, tree(0, 0, L, { h: 320, kind: 'blossom', seed: 21 }), 12),
  'tree_sage.png': L => standing(252, 332, tree(0, 0, L, { h: 320, kind: 'sage', seed: 22 }), 12),
  'tree_slim_green.png': L => standing(84, 246, slimTree(0, 0, L, { kind: 'green', seed: 3 })),
  'tree_slim_blossom.png': L => standing(84, 246, slimTree(0, 0, L, { kind: 'blossom', seed: 1 })),
  'tree_lamp.png': L => standing(280, 350, lamp(0, 0, L), 30),
};

const byLight = (folder: string, pictures: typeof LAYERS) =>
  Object.entries({ 1: DAY, 2: NIGHT }).flatMap(([state, light]) =>
    Object.entries(pictures).map(([name, draw]) => [`ui/scene/${folder}${state}/${name}`, () => draw(light)]),
  );

export default Object.fromEntries([...byLight('', LAYERS), ...byLight('sceneObj/', TREES)]) satisfies Pictures;

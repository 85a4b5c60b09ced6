/*
 * Builds the tables for what moves in the city scene: cars and boats with the lines they follow,
 * clouds, and the skins of airships and banners. Each list of vehicles is used twice, whole in
 * SceneObjectConf and by its ids in the one line it travels. A vehicle added to a list therefore
 * reaches both tables, while a new list has to be put into both by hand.
 */
import type { Tables } from '#config/ConfigUtil';
import type { AirshipSkinConf } from '#config/rows/airship';
import type { SceneObjectConf } from '#config/rows/scene';
import type { WayLineConfs } from '#config/rows/ways';
import { MAP } from '../art/scenes/plan.ts';
import { GET } from '../ids/ways.ts';
import { tableOf } from '../rows.ts';

/** Where the pictures of cars stand on the two lanes of the road. */
const LANES = { left: 1276, right: 1366 };
/**
 * How far past the left edge, at x 0, the road's lines reach. On the right they begin or end at
 * MAP.width itself.
 */
const BEYOND = 460;
/** The middle of the canal. */
const CANAL = 1224;
const [CAR, SHIP] = [1, 2];

/**
 * Ids count up from first, and each car is faster by 15: with '_left' and 11, the third is id 13,
 * car_mini_left, speed 140.
 */
const cars = (ending: string, first: number): SceneObjectConf[] =>
  ['car_van', 'car_cab', 'car_mini', 'car_lilac', 'car_sky'].map((name, i) => ({
    id: first + i,
    name: name + ending,
    speed: 110 + i * 15,
  }));
/**
 * These take ids 1 to 5, those to the left 11 to 15, and the boats start at 21. All share one
 * table keyed by id, so neither list of cars can grow beyond ten.
 */
const toTheRight = cars('', 1);
const toTheLeft = cars('_left', 11);
/** They come out from beneath the bridge and go up the canal, which is short. */
const boats: SceneObjectConf[] = [
  { id: 21, name: 'ship_flowers', speed: 6 },
  { id: 22, name: 'ship_fruit', speed: 5 },
];
const ids = (rows: readonly { id: number }[]) => rows.map(row => row.id);

const LINES: WayLineConfs[] = [
  {
    line: 1,
    type: CAR,
    pointList: [
      { x: MAP.width, y: LANES.left },
      { x: -BEYOND, y: LANES.left },
    ],
    objIdList: ids(toTheLeft),
  },
  {
    line: 2,
    type: CAR,
    // They let people cross.
    pointList: [
      { x: -BEYOND, y: LANES.right },
      { x: 540, y: LANES.right, waitTime: 2500 },
      { x: MAP.width, y: LANES.right },
    ],
    objIdList: ids(toTheRight),
  },
  {
    line: 3,
    type: SHIP,
    pointList: [
      { x: CANAL - 36, y: MAP.ground - 108 },
      { x: CANAL - 36, y: MAP.ground - 258 },
    ],
    objIdList: ids(boats),
  },
];

/**
 * Serves airships and banners alike: skin 1 of both comes from the story, the others from signing
 * in.
 */
const look = (skinId: number, source: string, name: string, desc: string): AirshipSkinConf => ({
  skinId,
  name,
  desc,
  source,
  gainWayId: skinId === 1 ? GET.story : GET.signIn,
});

/**
 * The key is read from the row itself, so the two cannot disagree.
 */
const keyed = <T extends object>(rows: readonly T[], key: keyof T) => tableOf(rows.map(row => [String(row[key]), row]));

export default {
  AccelerateCommConf: { rewardHour: 2, accelerateCount: 3 },
  AirshipSkinConf: keyed(
    [
      look(1, 'airship_1', '草莓泡泡号', '每天早上绕小城三圈，替大家看看天气。'),
      look(2, 'airship_2', '独角兽号', '据说坐过它的人，当晚都会做好梦。'),
      look(3, 'airship_3', '月亮船', '夜班飞行员的最爱，座位是软软的奶酪黄。'),
    ],
    'skinId',
  ),
  BannerSkinConf: keyed(
    [
      look(1, 'banner_1', '粉色缎带', '风一吹，就像在对整条街说早安。'),
      look(2, 'banner_2', '花束横幅', '飘过花店时，老板娘会抬头数一数少了几朵。'),
      look(3, 'banner_3', '雨后彩虹', '只要天上有它，雨伞都会卖不出去。'),
    ],
    'skinId',
  ),
  /** The first kind is the largest, and the nearest; those far away are small and slow. */
  CloudObjectConf: {
    1: { id: 1, layer: 4, res: ['cloud_1a', 'cloud_1b'], yArea: [280, 310], sArea: [14, 20], createArea: [140, 220] },
    2: { id: 2, layer: 3, res: ['cloud_2a', 'cloud_2b'], yArea: [330, 420], sArea: [10, 15], createArea: [90, 140] },
    3: { id: 3, layer: 2, res: ['cloud_3a', 'cloud_3b'], yArea: [500, 620], sArea: [7, 11], createArea: [90, 140] },
    4: { id: 4, layer: 1, res: ['cloud_4a', 'cloud_4b'], yArea: [560, 720], sArea: [4, 8], createArea: [70, 110] },
  },
  CloudInitConf: {
    1: { id: 1, initCount: 1, xArea: [640, 1100], yArea: [280, 310], distanceArea: [0] },
    2: { id: 2, initCount: 2, xArea: [-220, -80], yArea: [330, 420], distanceArea: [800, 1200] },
    3: { id: 3, initCount: 3, xArea: [180, 360], yArea: [500, 620], distanceArea: [560, 800] },
    4: { id: 4, initCount: 4, xArea: [20, 220], yArea: [560, 720], distanceArea: [300, 520] },
  },
  SceneObjCenterConf: { enterCarSpace: [9, 22], enterShipSpace: [20, 45] },
  SceneObjectConf: keyed([...toTheRight, ...toTheLeft, ...boats], 'id'),
  WayLineConfs: keyed(LINES, 'line'),
} satisfies Partial<Tables>;

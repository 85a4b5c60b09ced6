import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type DisplayObject, Group, type Image, stage } from '#engine';
import { startClient, type TestClient } from '#testing/client';
import { GameSceneLight, GameSceneState } from '../light/GameSceneLight.ts';
import { CityMovers } from './CityMovers.ts';

const [CAR, SHIP] = [1, 2];
const way = (line: number, type = CAR, objIdList = [1]) => ({
  line,
  type,
  pointList: [
    { x: 0, y: 0 },
    { x: 100, y: 0, waitTime: 2000 },
    { x: 300, y: 0 },
  ],
  objIdList,
});

let game: TestClient;
let road: Group;
let sky: Group[];
let movers: CityMovers;

async function start(ways: object[], tables: Record<string, object> = {}): Promise<void> {
  const world = {
    WayLineConfs: Object.fromEntries(ways.map((row, i) => [i + 1, row])),
    SceneObjectConf: { 1: { id: 1, name: 'car_van', speed: 100 } },
    SceneObjCenterConf: { enterCarSpace: [3, 3], enterShipSpace: [60, 60] },
    ...tables,
  };
  game = await startClient({ player: null, tables: world });
  road = stage.addChild(new Group());
  sky = [1, 2, 3, 4].map(() => stage.addChild(new Group()));
  movers = new CityMovers(road, sky);
}
const places = () => road.children.map((object: DisplayObject) => Math.round(object.x / 10) * 10);

beforeEach(() => vi.spyOn(Math, 'random').mockReturnValue(0));
afterEach(() => {
  movers.close();
  for (const layer of [road, ...sky]) layer.removeFromParent();
  GameSceneLight.reset();
  vi.restoreAllMocks();
});

it('sends a car every few seconds; each stops where it has to, fades at the end and is gone', async () => {
  await start([way(1)]);
  movers.startTraffic();
  game.pass(2600);
  expect(places()).toEqual([100]);
  game.pass(2100);
  expect(places()).toEqual([260, 100]);
  expect(road.children[0]!.alpha).toBeLessThan(1);
  game.pass(1000);
  expect(places()).toHaveLength(1);
});

it('lets those that are on their way arrive before it begins anew', async () => {
  await start([way(1)]);
  movers.startTraffic();
  game.pass(500);
  movers.stopTraffic();
  movers.startTraffic();
  game.pass(4000);
  expect(places()).toHaveLength(1);
  movers.stopTraffic();
  game.pass(6000);
  expect(places()).toEqual([]);
});

it('draws lines above each other by their depths, and ships with their waves', async () => {
  await start([way(7), way(6), way(8, SHIP)]);
  movers.startTraffic();
  game.pass(300);
  expect(road.children.map(object => (object as Group & { line: number }).line)).toEqual([7, 6, 8]);
  expect(road.children.map(object => (object as Group).children.length)).toEqual([1, 1, 2]);
});

it('tells once of a line without cars, and drives on the others', async () => {
  await start([way(1, CAR, []), way(2, CAR, [99]), way(3)]);
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  movers.startTraffic();
  game.pass(2000);
  expect([error.mock.calls.length, places().length]).toEqual([2, 1]);
});

it('has clouds by day, which fade for the night and come back with the day', async () => {
  const kind = { id: 1, layer: 2, res: ['cloud_1a'], yArea: [300], sArea: [50], createArea: [4] };
  const first = { id: 1, initCount: 3, xArea: [100], yArea: [0], distanceArea: [400] };
  await start([], { CloudObjectConf: { 1: kind }, CloudInitConf: { 1: first } });
  const clouds = () => sky[1]!.children as Image[];
  movers.startClouds();
  expect(clouds().map(({ x, y, width }) => [x, y, width])).toEqual([100, 500, 900].map(x => [x, 300, 680]));
  game.pass(4200);
  expect([clouds().length, Math.round(clouds()[0]!.x / 10)]).toEqual([4, -11]);
  movers.sendCloudsOut(10);
  GameSceneLight.currGameSceneState = GameSceneState.NIGHT;
  game.pass(2000);
  expect(clouds().map(({ visible }) => visible)).toEqual([false, false, false, false]);
  movers.startClouds();
  game.pass(1000);
  expect(clouds()[0]!.alpha).toBe(0);
  GameSceneLight.currGameSceneState = GameSceneState.DAY;
  movers.startClouds();
  game.pass(3500);
  expect(clouds()[0]!.alpha).toBe(1);
});

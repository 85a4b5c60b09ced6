import { SceneObjectConfHelp } from '#config/helpers/SceneObjectConfHelp';
import { App } from '#core/App';
import { RandomUtils } from '#core/numbers/RandomUtils';
import { clock } from '#engine';
import { GameSceneLight } from '../light/GameSceneLight.ts';
import { SceneObject } from './SceneObject.ts';
import type { SceneObjWayLine } from './SceneObjWayLine.ts';

export enum eSceneObjType {
  CAR = 1,
  SHIP = 2,
}

const TICK = 100;
const WAVE_BELOW = 90;

/** Sends cars and ships on their ways, as long as the city shows. */
export class OldDriver {
  isWorking = false;
  /** By the lines' numbers. */
  private lines: ReadonlyMap<number, SceneObjWayLine>;
  /** When the next one is due, by its line. */
  private readonly sendTimes = new Map<number, number>();
  /** The lines that have nobody to send: each is told of once. */
  private readonly broken = new Set<string>();

  constructor(lines: readonly SceneObjWayLine[]) {
    this.lines = new Map(lines.map(line => [line.lineNum, line]));
  }

  /** A line that still has somebody on it from before waits until it is empty. */
  goToWork(): void {
    this.goHome();
    this.isWorking = true;
    this.sendTimes.clear();
    App.TimerMgr.doTimer(TICK, 0, this.tick, this);
  }

  /** What is on its way goes on to the end. */
  goHome(): void {
    this.isWorking = false;
    App.TimerMgr.removeAll(this);
  }

  /** There are no ways any more. */
  closed(): void {
    this.goHome();
    this.lines = new Map();
  }

  private tick(): void {
    for (const type of [eSceneObjType.CAR, eSceneObjType.SHIP]) {
      for (const { line, objIdList } of SceneObjectConfHelp.getWayLinesByType(type)) {
        const way = this.lines.get(line);
        if (!way) continue;
        const due = this.sendTimes.get(line);
        if (due === undefined ? way.carNum === 0 : clock.now >= due) this.send(type, way, objIdList);
      }
    }
  }

  private send(type: eSceneObjType, way: SceneObjWayLine, ids: readonly number[] | undefined): void {
    const { lineNum } = way;
    this.sendTimes.delete(lineNum);
    if (!ids?.length) return this.complain(`线路${lineNum}没有可用的物件`);
    const id = RandomUtils.getInstance().randomArray(ids);
    const row = SceneObjectConfHelp.getSceneObjcetConf(id);
    if (!row) return this.complain(`场景物件${id}不存在`);
    const object = new SceneObject(row.name, row.speed, lineNum);
    if (type === eSceneObjType.SHIP) object.addEff(`shipWaterWave_${GameSceneLight.currGameSceneState}`, 0, WAVE_BELOW);
    way.addObj(object);
    const { enterCarSpace, enterShipSpace } = SceneObjectConfHelp.getSceneObjCenterConf();
    const [from, to] = type === eSceneObjType.SHIP ? enterShipSpace : enterCarSpace;
    this.sendTimes.set(lineNum, clock.now + RandomUtils.getInstance().limitInteger(from, to) * 1000);
  }

  private complain(error: string): void {
    if (!this.broken.has(error)) console.error(error);
    this.broken.add(error);
  }
}

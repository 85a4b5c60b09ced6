import { CloudConfHelp } from '#config/helpers/CloudConfHelp';
import { App } from '#core/App';
import { RandomUtils } from '#core/numbers/RandomUtils';
import { ObjectPool } from '#core/ObjectPool';
import type { Group } from '#engine';
import { CloudObj, MAX_W, within } from './CloudObj.ts';

/** How much of a cloud fades at once. */
const FADE = 0.01;

/** Fills the sky with clouds by day, and sends them away for the night. */
export class CloudMother {
  private isRunning = false;
  private readonly clouds = new Set<CloudObj>();
  /** Milliseconds until the next cloud of each kind. */
  private readonly createCloudTimes = new Map<number, number>();

  /** The layers of the sky, from the back to the front. */
  constructor(private readonly layers: readonly Group[]) {}

  /** Those that are there when the player first looks up. */
  initAddClouds(): void {
    for (const { id, initCount, xArea, yArea, distanceArea } of Object.values(CloudConfHelp.getInitCloudConfs())) {
      let x = within(xArea);
      for (let i = 0; i < initCount; i++) {
        if (i) x += within(distanceArea);
        this.add(id, x, within(yArea));
      }
    }
  }

  startBuildingCloud(): void {
    if (this.isRunning) return;
    this.isRunning = true;
    for (const { id } of Object.values(CloudConfHelp.getCloudConfs())) {
      if (!((this.createCloudTimes.get(id) ?? 0) > 0)) this.planNext(id);
    }
    App.TimerMgr.remove(this.fadeOut, this);
    App.TimerMgr.doFrame(2, 0, this.drift, this);
  }

  stopBuildingCloud(): void {
    this.isRunning = false;
    App.TimerMgr.remove(this.drift, this);
  }

  /** They fade within these seconds, and wait unseen until the next day. */
  cloudOutOfScene(seconds: number): void {
    App.TimerMgr.remove(this.fadeOut, this);
    App.TimerMgr.doTimer(2, Math.ceil((seconds * 1000) / 2), this.fadeOut, this);
  }

  private drift(elapsed: number): void {
    this.move(elapsed);
    for (const cloud of this.clouds) if (cloud.alpha < 1) cloud.alpha += FADE;
    for (const [id, time] of this.createCloudTimes) {
      this.createCloudTimes.set(id, time - elapsed);
      if (time >= elapsed) continue;
      this.planNext(id);
      this.add(id, MAX_W);
    }
  }

  private fadeOut(elapsed: number): void {
    this.move(elapsed);
    const seen = [...this.clouds].filter(cloud => cloud.alpha > 0);
    for (const cloud of seen) cloud.alpha -= FADE;
    if (!seen.length) App.TimerMgr.remove(this.fadeOut, this);
  }

  private move(elapsed: number): void {
    for (const cloud of this.clouds) if (!cloud.updatePosition(elapsed)) this.drop(cloud);
  }

  private planNext(id: number): void {
    const [from, to = from] = CloudConfHelp.getCloudConf(id)!.createArea;
    this.createCloudTimes.set(id, Math.floor(RandomUtils.getInstance().limit(from, to) * 1000));
  }

  private add(id: number, x: number, y = 0): void {
    const cloud = ObjectPool.pop(CloudObj, this.layers, id);
    this.clouds.add(cloud);
    if (!cloud.initDefaultX(x, y)) this.drop(cloud);
  }

  private drop(cloud: CloudObj): void {
    this.clouds.delete(cloud);
    ObjectPool.push(cloud);
  }

  /** The map closes. */
  close(): void {
    App.TimerMgr.removeAll(this);
    for (const cloud of this.clouds) this.drop(cloud);
  }
}

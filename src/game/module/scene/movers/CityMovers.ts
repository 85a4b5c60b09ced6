import { SceneObjectConfHelp } from '#config/helpers/SceneObjectConfHelp';
import type { Group } from '#engine';
import { GameSceneLight, GameSceneState } from '../light/GameSceneLight.ts';
import { CloudMother } from './CloudMother.ts';
import { OldDriver } from './OldDriver.ts';
import { SceneObjWayLine } from './SceneObjWayLine.ts';

/** All that passes through the city: cars, ships, clouds. */
export class CityMovers {
  private readonly oldDriver: OldDriver;
  /** There from the first look at the sky. */
  private cloudMother: CloudMother | null = null;

  constructor(
    road: Group,
    private readonly sky: readonly Group[],
  ) {
    const lines = Object.values(SceneObjectConfHelp.getWayLineConfs());
    this.oldDriver = new OldDriver(lines.map(line => new SceneObjWayLine(road, line)));
  }

  startTraffic(): void {
    if (!this.oldDriver.isWorking) this.oldDriver.goToWork();
  }

  stopTraffic(): void {
    this.oldDriver.goHome();
  }

  /** There are none by night. */
  startClouds(): void {
    const isDay = GameSceneLight.currGameSceneState === GameSceneState.DAY;
    if (!this.cloudMother) {
      this.cloudMother = new CloudMother(this.sky);
      if (isDay) this.cloudMother.initAddClouds();
    }
    if (isDay) this.cloudMother.startBuildingCloud();
  }

  stopClouds(): void {
    this.cloudMother?.stopBuildingCloud();
  }

  sendCloudsOut(seconds: number): void {
    this.stopClouds();
    this.cloudMother?.cloudOutOfScene(seconds);
  }

  close(): void {
    this.oldDriver.closed();
    this.cloudMother?.close();
    this.cloudMother = null;
  }
}

import { Log } from '../Log.ts';
import { SingtonClass } from '../SingtonClass.ts';
import type { BaseScene } from './BaseScene.ts';

declare module '#core/App' {
  interface Services {
    SceneMgr: SceneMgr;
  }
}

/** The scenes by their ids, `SceneConsts`, and the one that runs. */
export class SceneMgr extends SingtonClass {
  private readonly scenes = new Map<number, BaseScene>();
  private current: number | null = null;

  register(id: number, scene: BaseScene): void {
    this.scenes.set(id, scene);
  }

  /** Enters a scene. Without `exitOld` the windows of the one before stay. */
  runScene(id: number, exitOld = true): void {
    Log.trace(`尝试切换场景:${id}`);
    const scene = this.scenes.get(id);
    if (!scene) return Log.trace(`场景${id}不存在`);
    if (this.current !== null) {
      Log.trace(`场景:${this.current}退出`);
      if (exitOld) this.getCurrSceneInstance()?.onExit();
    }
    scene.onEnter();
    this.current = id;
  }

  clear(): void {
    this.getCurrSceneInstance()?.onExit();
    this.current = null;
    this.scenes.clear();
  }

  getCurrScene(): number | null {
    return this.current;
  }

  getCurrSceneInstance(): BaseScene | undefined {
    return this.current === null ? undefined : this.scenes.get(this.current);
  }
}

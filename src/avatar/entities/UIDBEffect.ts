/*
 * Loads an effect skeleton, puts its armature straight into the given parent and chains two
 * animations through the completion callback. The constructor starts the load, so the owner ends
 * the effect with `release` or `destroy`, whether or not the files have come.
 */
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { RES_DIR_DB_EFFECT } from '#core/res/directories';
import type { Group } from '#engine';
import type { DragonBonesArmature } from '../DragonBonesArmature.ts';
import { DragonBonesFactory } from '../DragonBonesFactory.ts';
import { eDragonType } from './DBEffectData.ts';

/** An effect without a display object of its own: it comes in with one animation, then repeats another. */
export class UIDBEffect {
  private _dbAni: DragonBonesArmature | null = null;
  private isLoading = true;

  constructor(
    private readonly dbName: string,
    private readonly parent: Group,
    private readonly enterAction: string,
    private readonly loopAction = '',
    private autoPlay = true,
  ) {
    App.ResourceMgr.loadDragonBone(RES_DIR_DB_EFFECT, dbName, eDragonType.EFFECT, this.onLoaded, this);
  }

  get dbAni(): DragonBonesArmature | null {
    return this._dbAni;
  }

  play(): void {
    this.autoPlay = true;
    this.playLoop();
  }

  stop(): void {
    // Also keeps an effect that is still loading from starting on arrival.
    this.autoPlay = false;
    this._dbAni?.stop();
  }

  release(): void {
    if (this.isLoading) App.ResourceMgr.removeFromLoading(this.onLoaded, this, this.dbName);
    this.isLoading = false;
    this._dbAni?.destroy();
    this._dbAni = null;
  }

  destroy(): void {
    this.stop();
    this.release();
  }

  private onLoaded(): void {
    this.isLoading = false;
    this._dbAni = DragonBonesFactory.getInstance().makeFastArmature(this.dbName);
    // No armature took over the reference from the load, so it is given back here.
    if (!this._dbAni) return App.ResourceMgr.release(this.dbName);
    this._dbAni.addCompleteCallFunc(this.playLoop, this);
    this.parent.addChild(this._dbAni);
    if (this.autoPlay) this._dbAni.play(this.enterAction, 1);
  }

  private playLoop(): void {
    // Plays one round; its completion calls this method again. Without a `loopAction` the effect
    // ends after entering.
    if (this.loopAction) this._dbAni?.play(this.loopAction, 1);
  }
}

registerClasses({ UIDBEffect });

import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import { getDBEffectData } from '#core/utils/dressing';
import type { DisplayObject, EngineEvent } from '#engine';

/** Where the card's face hangs. */
const SLOT = 'UI_5';

/** A card that lies on its face until it is turned over. */
export class TurningCard extends CommonDBEffect {
  private face: DisplayObject | null = null;
  private isWaking = false;

  constructor(private readonly done: () => void) {
    super(getDBEffectData('jihuo_3'));
  }

  /** Shows its back. */
  sleep(animation: string): void {
    this.face?.removeFromParent();
    this.face = null;
    this.isWaking = false;
    this.gotoAndStopByFrame(animation, 0);
  }

  /** Without its skeleton the face shows at once: nobody waits for it. */
  wake(animation: string, face: DisplayObject): void {
    this.face = face;
    this.isWaking = true;
    if (this.bLoadFailed) return this.giveUp();
    this.hangFace();
    this.play(animation, 1, undefined, false, false);
  }

  protected override createOtherLayer(): void {
    super.createOtherLayer();
    this.hangFace();
  }

  private hangFace(): void {
    const slot = this.dbAni?.getArmature().getSlot(SLOT);
    if (slot && this.face) slot.display = this.face;
  }

  protected override onLoadFailed(): void {
    super.onLoadFailed();
    if (this.isWaking) this.giveUp();
  }

  private giveUp(): void {
    this.addChild(this.face!);
    this.end();
  }

  protected override onLoopCompleted(event: EngineEvent, ended: string): void {
    super.onLoopCompleted(event, ended);
    this.end();
  }

  private end(): void {
    if (!this.isWaking) return;
    this.isWaking = false;
    this.done();
  }
}

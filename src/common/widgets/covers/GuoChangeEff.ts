import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import type { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { removeGuoChangeEff } from '#core/utils/curtain';
import { getDBEffectData } from '#core/utils/dressing';
import { lock, unlock } from '#core/utils/touch';
import { Group } from '#engine';

/** The curtain's skeleton. One that can't be had must not keep the player waiting. */
class Curtain extends CommonDBEffect {
  onFailed: (() => void) | null = null;

  protected override onLoadFailed(): void {
    super.onLoadFailed();
    this.onFailed?.();
  }
}

/**
 * The curtain between two scenes. Nothing can be touched while it moves. Closed it stays; open it takes itself away.
 * `guoChangEff` of `CommonUtils` puts it on the screen.
 */
export class GuoChangeEff extends Group {
  private readonly content = new Group();
  private dbEff1: Curtain | null = null;
  /** The latest play closes it. */
  private bClose = true;
  private completion: CallFunc | null = null;
  private isMoving = false;

  constructor() {
    super();
    this.width = 960;
    this.height = 1560;
    this.horizontalCenter = this.verticalCenter = 0;
    this.content.horizontalCenter = this.content.bottom = 0;
    this.addChild(this.content);
  }

  /** The callback runs once, at the end of the movement. */
  showGuoChangeEff(close = true, completion: CallFunc | null = null): void {
    this.bClose = close;
    this.completion = completion;
    this.isMoving = true;
    lock();
    this.dbEff1 ??= this.makeCurtain();
    this.content.addChild(this.dbEff1);
    if (this.dbEff1.bLoadFailed) this.arrived();
    else this.dbEff1.play(close ? 'guochang_1' : 'guochang_2', 1, undefined, false, false);
  }

  closeGuoChangeEff(): void {
    const curtain = this.dbEff1;
    this.dbEff1 = null;
    if (!curtain) return;
    curtain.removeFromParent();
    curtain.stopFrame();
    this.isMoving = false;
    unlock();
  }

  private makeCurtain(): Curtain {
    const curtain = new Curtain(getDBEffectData('guochang', this.arrived, this));
    curtain.onFailed = () => this.arrived();
    return curtain;
  }

  private arrived(): void {
    if (!this.isMoving) return;
    this.isMoving = false;
    const { completion } = this;
    this.completion = null;
    unlock();
    if (!this.bClose) removeGuoChangeEff();
    completion?.exe();
  }
}

registerClasses({ GuoChangeEff });

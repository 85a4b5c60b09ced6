import { GameWinManager } from '#common/unlock/GameWinManager';
import { flyToPurse, prepareCoins } from '#common/widgets/money/toPurse';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { CallFunc } from '#core/CallFunc';
import { TimeFormat } from '#core/time/dateTexts';
import { BaseUxView } from '#core/windows/BaseUxView';
import { VIEW_ACTION_SCALE } from '#core/windows/viewActions';
import { type DisplayObject, Ease, type Group, type Label, type Parts, Tween } from '#engine';

const HOURS = ' 小时 ';
const [ROOM, SIZE] = [155, 38];
const BREATH = 1600;
/** Where the slip leaves the till, and how long it is. */
const [TILL, SLIP] = [546, 270];

export interface OfflineIconView extends Parts<'OfflineIconSkin'> {}

/** The cat has minded the shops while the player was away, and sleeps on what they have earned. */
export class OfflineIconView extends BaseUxView {
  closeFunc: CallFunc | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'OfflineIconSkin';
  }

  protected override initUI(): void {
    super.initUI();
    const { duration = 0, gold = 0, starCoin = 0 } = App.getModel('OfflineIncomModel').data ?? {};
    this.labTime.text = App.DateUtils.getFormatBySecond(duration, TimeFormat.WIDE, HOURS);
    write(this.labGold, gold);
    write(this.labStarCoin, starCoin);
    this.mcEff.play();
    this.addTouchEvent(this.btnDouble, this.take);
    prepareCoins();
  }

  private take(): void {
    const gains = [
      { attribute: AttrEnum.goldCoin, from: this.labGold },
      { attribute: AttrEnum.starCoin, from: this.labStarCoin },
    ];
    flyToPurse(gains, () => this.closeSelf());
  }

  /** The slip rolls out of the till when the shop stands. */
  override showAction(): void {
    const { grpSlip, imgCat } = this;
    const slip = { length: 0 };
    const unroll = () => {
      grpSlip.clip = { x: 0, y: TILL, width: 640, height: slip.length };
    };
    unroll();
    Tween.get(slip, { onChange: unroll, onChangeObj: this }).wait(350).to({ length: SLIP }, 260, Ease.quadOut);
    const { y, height } = imgCat;
    Tween.get<DisplayObject>(imgCat, { loop: true })
      .to({ scaleY: 1.02, y: y - height * 0.02 }, BREATH, Ease.sineInOut)
      .to({ scaleY: 1, y }, BREATH, Ease.sineInOut);
    super.showAction(VIEW_ACTION_SCALE);
    this.setActionScale(this.btnDouble);
  }

  /** Runs when the player has closed this, and the reward for coming that follows it. */
  setCloseFunc(callback: CallFunc): void {
    this.closeFunc = callback;
  }

  override close(): void {
    super.close();
    const { closeFunc } = this;
    this.closeFunc = null;
    const rewards = App.getModel('BeginnerLoginModel');
    if (!rewards.isOpen) return closeFunc?.exe();
    rewards.isOpen = false;
    GameWinManager.setWinID(SystemInfo.BEGINNER_LOGIN, null, closeFunc);
  }
}

/** A long amount is written smaller. */
function write(label: Label, amount: number): void {
  label.text = `${amount}`;
  label.size = SIZE;
  label.size = Math.min(Math.floor((ROOM / label.textWidth) * SIZE * 10) / 10, SIZE);
}

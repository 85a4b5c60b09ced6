import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import type { DailyAwardConf } from '#config/rows/welfare';
import { eGiftClaim, eGiftState } from '#config/rules/dailyGifts';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { Ease, type Group, type Parts, type StageTouch, Tween } from '#engine';
import { isSeen, LOOK } from '../isSeen.ts';

const PICTURES = 'assets/ui/places/skies/';
const HOURS = ['morning', 'noon', 'evening'];
const SECOND = 1000;
/** Of the make-up dialog. */
const GIFTS = 2;

/** The shutters turn, and a heart flies to him. */
const [TURN, FLIGHT] = [400, 500];
const TO_HIM = { x: -160, y: 120 };

const NOBODY = ['当前未设置喜欢的羁绊角色，', '将无法获得亲密度奖励，', '是否确定继续领取？'].join('\n');

export interface DailyGiftList extends Parts<'DailyGiftListSkin'> {}

/** One of the day's windows. Its shutters open for some hours; afterwards haze lies over the sea, and the gift costs. */
export class DailyGiftList extends BaseItemRender<DailyAwardConf> {
  /** What the row has shown last: a gift, and how it stood. */
  private shown: { id?: number; state?: eGiftState; isClaimed?: boolean } = {};

  constructor() {
    super();
    this.skinName = 'DailyGiftListSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnGet, this.onTabClick);
  }

  override initData(): void {
    super.initData();
    App.TimerMgr.doTimer(SECOND, 0, this.updateState, this);
  }

  protected override dataChanged(): void {
    const row = this._data;
    if (!row) return;
    const [award] = row.awards;
    this.labTime.text = [row.startTime, row.endTime].map(time => time.split(':').slice(0, 2).join(':')).join('-');
    this.slot.data = award ?? null;
    this.labName.text = this.slot.itemData?.itemConfig?.name ?? '';
    this.labCount.text = String(this.slot.itemData?.getShowNum() ?? '');
    this.labFetter.text = `+${row.fetter}`;
    this.updateState();
  }

  updateState(): eGiftState {
    const row = this._data;
    if (!row) return eGiftState.OVER;
    const { dailyAwardId: id } = row;
    const state = WeifareConfHelp.getDailyGiftState(id);
    const isClaimed = App.getModel('WeifareModel').getDailyAwardData()?.awardedIds.includes(id) ?? false;
    const isOpen = state === eGiftState.OPEN && !isClaimed;
    const before = this.shown;
    this.shown = { id, state, isClaimed };
    const isSame = before.id === id && before.state === state && before.isClaimed === isClaimed;

    this.btnGet.label = isClaimed ? '已领取' : labelOf(state);
    this.btnGet.enabled = !isClaimed && state !== eGiftState.EARLY;
    if (isSame) return state;
    this.btnGet.skinName = isOpen ? 'BtnPrimarySSkin' : 'BtnPlainSSkin';
    this.imgRed.visible = isOpen;
    this.imgTick.visible = isClaimed;
    this.slot.alpha = isClaimed ? 0.5 : 1;
    this.labTime.textColor = isOpen ? INK.open : INK.other;
    this.imgTime.source = `${PICTURES}hour${isOpen ? '_on' : ''}.png`;
    this.showWindow(state, before.id === id && before.state !== state);
    this.showFetter(state, isClaimed, before.id === id && before.isClaimed === false);
    if (isOpen) this.mcGlow.play();
    else this.stopEff();
    return state;
  }

  /** It turns from one state into the next before her eyes. */
  private showWindow(state: eGiftState, turns: boolean): void {
    const { imgWindow, imgBefore } = this;
    imgBefore.source = turns ? imgWindow.source : '';
    const hour = HOURS[this.itemIndex % HOURS.length];
    const look = state === eGiftState.OPEN ? `${hour}_open` : `${hour}_over`;
    imgWindow.source = `${PICTURES}${state === eGiftState.EARLY ? 'closed' : look}.png`;
    Tween.get(imgBefore, { override: true }).set({ alpha: 1 }).to({ alpha: 0 }, TURN, Ease.quadInOut);
  }

  /** Her favourite's points: he gets them for a gift that she has fetched in time. */
  private showFetter(state: eGiftState, isClaimed: boolean, isNews: boolean): void {
    const { grpFetter } = this;
    const hasFavourite = App.getModel('FetterModel').getFetterLikeId() > 0;
    const isInTime = state !== eGiftState.OVER;
    App.TimerMgr.remove(this.flyToHim, this);
    Tween.removeTweens(grpFetter);
    Object.assign(grpFetter, { ...FETTER, alpha: 1 });
    const flies = isClaimed && isNews && isInTime && hasFavourite;
    grpFetter.visible = hasFavourite && isInTime && (!isClaimed || flies);
    if (flies) App.TimerMgr.doTimer(LOOK, 0, this.flyToHim, this);
  }

  private flyToHim(): void {
    if (!isSeen()) return;
    App.TimerMgr.remove(this.flyToHim, this);
    Tween.get<Group>(this.grpFetter)
      .to({ ...TO_HIM, alpha: 0.2 }, FLIGHT, Ease.quadIn)
      .set({ visible: false });
  }

  stopEff(): void {
    this.mcGlow.stop();
  }

  // ---- taps

  protected override onClick({ target }: StageTouch): void {
    if (target.isWithin(this.slot)) this.slot.popupItemTips();
  }

  onTabClick(): void {
    const row = this._data;
    if (!row) return;
    const state = this.updateState();
    if (state === eGiftState.EARLY) App.TipsCtrl.popTip(App._T.find('PopTips46'));
    else if (state === eGiftState.OVER) this.makeUp(row);
    else if (GameWinManager.getIsOpen(SystemInfo.FETTER, false) && App.getModel('FetterModel').getFetterLikeId() <= 0) {
      const goOn = new CallFunc(() => this.ask(eGiftClaim.IN_TIME, row), this);
      App.ViewMgr.open(App.ViewConf.CommonTipsView, [new CommonTipsViewParam('每日好礼', NOBODY, 2, [], goOn)]);
    } else this.ask(eGiftClaim.IN_TIME, row);
  }

  private ask(type: number, { dailyAwardId }: DailyAwardConf): void {
    App.getCtrl('WeifareCtrl').CWelfareGetAward(type, dailyAwardId);
  }

  private makeUp(row: DailyAwardConf): void {
    if (hasMonthCard()) return this.ask(eGiftClaim.LATER, row);
    const { costAwardCnt, freeAwardCnt } = WeifareConfHelp.getWelfareMiscConf();
    const used = App.getModel('WeifareModel').getDailyAwardData();
    const paid = [costAwardCnt - (used?.costAwardCnt ?? 0), costAwardCnt];
    const free = [freeAwardCnt - (used?.freeAwardCnt ?? 0), freeAwardCnt];
    const ask = (type: number) => this.ask(type, row);
    const { WeifareMakeUpTipsView } = App.ViewConf;
    App.ViewMgr.open(WeifareMakeUpTipsView, [GIFTS, row.cost[0], paid, free, ask, this, row.dailyAwardId]);
  }

  override close(): void {
    super.close();
    App.TimerMgr.remove(this.updateState, this);
  }
}

const INK = { open: 0x4a2d42, other: 0xffffff };
const FETTER = { x: 266, y: 148 };

function labelOf(state: eGiftState): string {
  if (state !== eGiftState.OVER) return '领取';
  return hasMonthCard() ? '免费补领' : '补领';
}

const hasMonthCard = () => (App.getModel('WeifareModel').getPrivilegeCardInfo()?.monthCardDays ?? 0) > 0;

import { bob } from '#common/bob';
import { RoomView } from '#common/RoomView';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import type { GuardHeartConf } from '#config/rows/guardHeart';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { CallFunc } from '#core/CallFunc';
import { formatLang } from '#core/texts/StringUtils';
import { delayFrame } from '#core/time/wrappers';
import { type DisplayObject, type EngineEvent, Ev, type Group, type Parts } from '#engine';
import { GuardHeartModel } from '../GuardHeartModel.ts';
import { Velvet } from './Velvet.ts';

/** The reward box: closed, ready, open. */
const [CLOSED, READY, OPEN] = [0, 1, 2];
const SKILL = 1;
const FIRST_OPENING = 'opened_GuardHeartInfoView';

/** What the pages offer. */
type Page = DisplayObject & { updateInit(card: GuardHeartConf): void };

export interface GuardHeartInfoView extends Parts<'GuardHeartInfoViewSkin'> {}

/** A card so large that one can look at it, and what makes it grow. The album's other cards lie beside it. */
export class GuardHeartInfoView extends RoomView {
  private card!: GuardHeartConf;
  private leave: CallFunc | null = null;
  private readonly velvet: Velvet;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuardHeartInfoViewSkin';
    this.viewStack.removeForDelay();
    this.velvet = new Velvet(this);
  }

  protected override initUI(): void {
    super.initUI();
    this.setMoneyTopBar([{ attrEnum: AttrEnum.diamond, bRunNum: true }, { attrEnum: AttrEnum.starCoin }]);
    this.gift.showBg(false);
    const actions = new Map<DisplayObject, () => void>([
      [this.btnBack, () => this.goBack()],
      [this.btnLeft, () => this.turnPage(-1)],
      [this.btnRight, () => this.turnPage(1)],
      [this.gift, () => App.ViewMgr.open(App.ViewConf.GuardHeartRewardTipsView, [this.card])],
      [this.btnFold, () => this.velvet.fold()],
    ]);
    for (const [part, act] of actions) this.addTouchEvent(part, () => !this.velvet.isFolding && act());
    this.addEvent(Ev.CHANGING, this.tabBar, this.chooseTab);
    bob(this.btnLeft, -1);
    bob(this.btnRight, 1);
  }

  protected override addModelEvents(): void {
    this.cards.addEventListen(GuardHeartModel.GUARDHEART_LIST_CHANGE, this.show, this);
  }

  /** The first time ever it tells of skills, whatever was asked for. */
  override open(card: GuardHeartConf, tab = 0, leave: CallFunc | null = null): void {
    super.open();
    this.card = card;
    this.leave = leave;
    const comm = App.getModel('CommModel');
    const isFirst = !comm.getClientDataValue(FIRST_OPENING);
    if (isFirst) {
      comm.setClientDataByKey(FIRST_OPENING, 1);
      App.getCtrl('CommCtrl').sendClientData();
    }
    this.tabBar.selectedIndex = isFirst ? SKILL : tab;
    this.viewStack.addBack();
    this.showPage();
    this.show();
    this.nameTabs();
  }

  override resetViewSize(): void {
    super.resetViewSize();
    this.velvet.arrange();
  }

  /** It opens out of a card of the album. */
  growFrom(small: DisplayObject): void {
    this.velvet.growFrom(small);
  }

  private get cards() {
    return App.getModel('GuardHeartModel');
  }

  // ---- what one sees

  private show(): void {
    const { id } = this.card;
    this.velvet.show(id, this.cards.getCardSkillData(id)?.skillLevel ?? 0);
    this.btnLeft.visible = this.btnRight.visible = this.cards.getCardList().length > 1;
    const isReady = GuardHeartConfHelp.getIsCardRewardRed(id);
    this.gift.rewardState = GuardHeartConfHelp.getIsCardAllReward(id) ? OPEN : isReady ? READY : CLOSED;
    this.imgRed.visible = this.gift.rewardState === READY;
    const hint = this.whatHoldsBack();
    this.grpCap.visible = hint !== '';
    this.labCap.text = hint;
  }

  private whatHoldsBack(): string {
    const { id } = this.card;
    const level = this.cards.getCardData(id)?.level ?? 0;
    if (!GuardHeartConfHelp.getGuardHeartLevelConf(id, level + 1)) return '';
    const [kind, value] = this.cards.checkCanUpLevel(level);
    if (kind === 1) return formatLang(App._T.find('GuardHeartTips2'), value);
    const { chapterId, section } = (kind === 2 && PlotConfHelp.getPlotSectionConf(value)) || {};
    return section ? formatLang(App._T.find('GuardHeartTips4'), chapterId, section) : '';
  }

  // ---- pages

  private chooseTab(event: EngineEvent): void {
    if (this.velvet.isFolding) return event.preventDefault();
    App.SoundMgr.playUIClick();
    this.showPage();
  }

  private showPage(): void {
    const { viewStack, card } = this;
    const { selectedIndex: tab } = this.tabBar;
    const page = viewStack.selectedChild as Page | null;
    if (tab === viewStack.selectedIndex && page?.parent) page.updateInit(card);
    else viewStack.open(tab, card);
  }

  /** Three frames later the tabs are there. */
  @delayFrame(3)
  private nameTabs(): void {
    for (const tab of this.tabBar.madeRows) tab.name = `tab_${tab.itemIndex}`;
  }

  // ---- other cards

  /** Round the album, in the order in which it lies: a card that isn't among those it shows stands before the first. */
  private turnPage(step: 1 | -1): void {
    if (this.velvet.isSliding) return;
    const cards = this.cards.getCardList();
    const at = Math.max(0, cards.findIndex(({ id }) => id === this.card.id)); // biome-ignore format: one rule
    const next = cards[(at + step + cards.length) % cards.length];
    if (!next) return;
    App.SoundMgr.playUIClick();
    this.card = GuardHeartConfHelp.getGuardHeartConf(next.id)!;
    this.velvet.slide(step);
    this.showPage();
    this.show();
  }

  private goBack(): void {
    this.leave?.exe();
    this.closeSelf();
  }
}

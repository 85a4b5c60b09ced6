import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import type { GuardHeartConf, GuardHeartLevelConf } from '#config/rows/guardHeart';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Parts } from '#engine';
import type { Card } from '#proto/gen/guardheart';
import { GuardHeartModel } from '../GuardHeartModel.ts';

export interface GuardHeartLevelPanel extends Parts<'GuardHeartLevelPanelSkin'> {}

/** The card's level, what it is worth, and what raises it. */
export class GuardHeartLevelPanel extends BaseUxView {
  private card!: GuardHeartConf;
  private shownLevel = 0;

  constructor() {
    super();
    this.skinName = 'GuardHeartLevelPanelSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.btnFastUp.name = 'btnFastUp';
    this.addTouchEvent(this.btnFastUp, this.raise);
  }

  protected override addModelEvents(): void {
    this.cards.addEventListen(GuardHeartModel.GUARDHEART_LIST_CHANGE, () => this.show(false), this);
  }

  override open(card: GuardHeartConf): void {
    super.open();
    this.updateInit(card);
  }

  updateInit(card: GuardHeartConf): void {
    this.card = card;
    this.show(true);
  }

  private get cards() {
    return App.getModel('GuardHeartModel');
  }

  /** How a card has come on is shown; another card stands there at once. */
  private show(isNew: boolean): void {
    const record = this.cards.getCardData(this.card.id);
    if (!record) return;
    const { id, level } = record;
    const hasRisen = !isNew && level > this.shownLevel;
    this.shownLevel = level;
    const now = GuardHeartConfHelp.getGuardHeartLevelConf(id, level)!;
    const next = GuardHeartConfHelp.getGuardHeartLevelConf(id, level + 1);
    this.showValues(now, next);
    this.grpUp.visible = Boolean(next);
    this.grpMax.visible = !next;
    this.labMaxLevel.text = `${now.level}级`;
    if (!next) return this.glow.stop();
    UxUtils.setList(this.list, GuardHeartConfHelp.getGuardHeartItemList());
    this.showProgress(record, now.exp, isNew, hasRisen);
  }

  private showValues(now: GuardHeartLevelConf, next: GuardHeartLevelConf | undefined): void {
    const more = (key: 'charm' | 'grace' | 'lively') => (next ? `+${next[key] - now[key]}` : '');
    this.labCharm.text = `${now.charm}`;
    this.labGrace.text = `${now.grace}`;
    this.labLively.text = `${now.lively}`;
    this.labMoreCharm.text = more('charm');
    this.labMoreGrace.text = more('grace');
    this.labMoreLively.text = more('lively');
  }

  /** However many levels it has gained, the bar fills once and begins anew. */
  private showProgress({ id, level, exp }: Card, whole: number, isNew: boolean, hasRisen: boolean): void {
    const { bar, glow } = this;
    this.labExp.text = `${exp}/${whole}`;
    const writeLevel = () => {
      this.labLevel.text = formatLang('等级：{0}/{1}', level, GuardHeartConfHelp.getGuardHeartMaxLevel(id));
    };
    if (isNew) {
      bar.stop(exp, whole);
      glow.stop();
      return writeLevel();
    }
    const grows = hasRisen || (100 * exp) / whole > bar.shownValue;
    const write = new CallFunc(writeLevel, this);
    bar.changeEx(hasRisen ? 1 : 0, exp, whole, write, new CallFunc(writeLevel, this));
    if (grows) glow.follow(bar);
  }

  private raise(): void {
    const { id } = this.card;
    const { level } = this.cards.getCardData(id)!;
    const cap = capAt(level);
    if (cap) App.TipsCtrl.popTip(cap);
    else if (GuardHeartConfHelp.getAllUpLevel(id) <= level) App.TipsCtrl.popTip('材料不足');
    else App.ViewMgr.open(App.ViewConf.GuardHeartFastUpgradeTipsView, [this.card]);
  }
}

/** What the player has to do first. */
function capAt(level: number): string {
  const [kind, value] = App.getModel('GuardHeartModel').checkCanUpLevel(level);
  if (kind === 1) return `当前等级限制为${level}级，可完成个人目标${value}解锁更高等级上限`;
  const section = kind === 2 && PlotConfHelp.getPlotSectionConf(value);
  return section ? `当前等级限制为${level}级，可通关剧情${section.chapterId}-${section.section}解锁更高等级上限` : '';
}

import { ContestEditor, type ContestTerms } from '#common/dressUp/contest/ContestEditor';
import { mapOf } from '#common/dressUp/contest/outfit';
import type { DressUpItemSelectorEx } from '#common/dressUp/DressUpItemSelector';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { ViewConf } from '#common/ViewConf';
import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { ClothesEffSettingConfHelp, eClothesEffId } from '#config/helpers/ClothesEffSettingConfHelp';
import type { ClosetConf } from '#config/rows/closet';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { getClotheAttrIcon } from '#core/res/iconPaths';
import { catchSecondTap } from '#core/stage/doubleTap';
import { formatLang } from '#core/texts/StringUtils';
import type { CarriedCard } from '#core/utils/BattleDataVo';
import { Ev, type Group, type Parts } from '#engine';
import type { SUpdateSuit } from '#proto/gen/arena';
import { ArenaModel } from '../ArenaModel.ts';

const NUMBERS = ['一', '二'];
const AUTO = '自动搭配将根据已拥有的服装，同时推荐两套搭配,是否按照此方法替换两个主题的服装搭配?';

export interface ArenaClothesTipsView extends Parts<'ArenaClothesTipsViewSkin'> {}

/** Her two outfits for the ladder. She looks at what is saved, changes one, or has both made from her best clothes. */
export class ArenaClothesTipsView extends ContestEditor {
  /** The outfit that shows: 0 for the first theme, 1 for the second. */
  private clothesType = 0;
  private readonly themeNumArr = [0, 0];
  /** The outfit that is being saved: meanwhile she may look at the other one. */
  private sent: number | null = null;
  /** Both outfits are being made anew, one after the other. */
  private isAll = false;
  private isEditing = false;
  private readonly model = App.getModel('ArenaModel');

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ArenaClothesTipsViewSkin';
  }

  protected override get jewelryMax(): number {
    return ArenaConfHelp.getArenaCommConf().jewelryMax;
  }

  private get sheet(): DressUpItemSelectorEx {
    return this.viewItemSelector as DressUpItemSelectorEx;
  }

  protected override initUI(): void {
    super.initUI();
    const { arenaDressView } = eClothesEffId;
    this.avatar!.avatarDBData.bShowClotheEff = ClothesEffSettingConfHelp.isShowClothesEffect(arenaDressView);
    this.addEvent(Ev.CHANGE, this.tabBar, () => this.showSuit(this.tabBar.selectedIndex));
    this.addTaps([
      [this.btnReplace, this.onBtnReplaceSuit],
      [this.sheet.btnSelectorMode, this.onCollocationClick],
    ]);
    // Whoever opens a drawer wants to change something.
    this.addEvent(Ev.ITEM_TAP, this.sheet.listTab, () => this.edit(true));
  }

  override open(): void {
    super.open();
    this.model.addEventListen(ArenaModel.ARENA_UPDATASUIT_CHANGE, this.updateSuit, this);
    this.model.addEventListen(ArenaModel.ARENA_INFO_CHANGE, this.onInfo, this);
    this.initThemeValue();
    this.tabBar.selectedIndex = 0;
    this.showSuit(0);
  }

  /** As the server has valued what is saved. */
  private initThemeValue(): void {
    for (const i of [0, 1]) {
      const [clothes, cards] = [this.model.getClothesList(i), this.model.getCardSlotsList(i)];
      this.themeNumArr[i] = this.model.getClothesTypeAttr(clothes, cards, this.themeOf(i));
    }
  }

  /** The other outfit is saved, or a new week asks for other themes. What she has put on stays. */
  private onInfo(): void {
    this.initThemeValue();
    this.changeTerms({ theme: this.themeOf(this.clothesType), power: 0 });
    this.showScore();
    this.sheet.updateUI();
  }

  protected override changeTerms(terms: ContestTerms): void {
    super.changeTerms(terms);
    this.imgTheme.source = getClotheAttrIcon(terms.theme);
  }

  private themeOf(suitIdx: number): number {
    return this.model.getArenaInfo()?.base?.theme[suitIdx] ?? suitIdx + 1;
  }

  // ---- which outfit shows

  /** The saved one, or the best that her clothes can give. */
  private showSuit(clothesType: number): void {
    this.clothesType = clothesType;
    if (this.tabBar.selectedIndex !== clothesType) this.tabBar.selectedIndex = clothesType;
    const theme = this.themeOf(clothesType);
    const rows = this.isAll ? App.getModel('ClosetModel').getClotheMaxList(theme) : this.latest();
    this.labTab.text = `主题${NUMBERS[clothesType]}`;
    this.btnCard.label = `保存${this.labTab.text}`;
    this.showCards(this.model.getCardSlotsList(clothesType));
    this.dressFor({ theme, power: 0 }, mapOf(rows));
    if (this.isAll) return this.sheet.showListOnekey(rows);
    this.edit(false);
    this.sheet.showListInit(rows);
  }

  protected override latest(): ClosetConf[] {
    return this.model.getArenaSuit(this.clothesType);
  }

  /** Looking at what is saved, or changing it. */
  private edit(on: boolean): void {
    // Other buttons come beneath the finger, and the arrow back leads out.
    if (on !== this.isEditing) catchSecondTap();
    this.isEditing = on;
    if (!on) this.isAll = false;
    this.grpTabBar.visible = this.btnReplace.visible = !on;
    this.grpBottom.visible = on;
    App.DisplayUtils.setVisibleAndLayout(this.btnLately, on);
    this.sheet.btnSelectorMode.label = on ? '一键搭配' : '自动搭配';
  }

  protected override showScore(cards = this.cards): number {
    const score = super.showScore(cards);
    this.themeNumArr[this.clothesType] = score;
    this.labStrength.text = `合计 ${this.themeNumArr[0]! + this.themeNumArr[1]!}`;
    return score;
  }

  // ---- taps

  private onBtnReplaceSuit(): void {
    this.edit(true);
    this.sheet.showListType();
    this.sheet.updateUI();
  }

  private onCollocationClick(): void {
    if (this.isEditing) return this.sheet.doCollocationClick();
    const both = () => {
      this.isAll = true;
      this.edit(true);
      this.showSuit(0);
    };
    const question = new CommonTipsViewParam(App._T.find('TITLE1'), AUTO, 2, [], new CallFunc(both, this));
    App.ViewMgr.open(ViewConf.CommonTipsView, [question]);
  }

  /** What was changed is dropped, and what was made for her if she says so; the next tap leaves. */
  protected override leave(): void {
    if (!this.isEditing) return super.leave();
    const drop = () => {
      this.isAll = false;
      this.showSuit(this.clothesType);
    };
    if (!this.isAll) return drop();
    const question = new CommonTipsViewParam('', '是否确定退出搭配？', 2, [], new CallFunc(drop, this));
    App.ViewMgr.open(ViewConf.CommonTipsView, [question]);
  }

  // ---- saving

  protected override send(clothesList: { id: number }[], cardSlots: CarriedCard[]): void {
    this.sent = this.clothesType;
    App.getCtrl('ArenaCtrl').CArenaSuit({ index: this.sent + 1, clothesList, cardSlots });
  }

  /** A reply that comes twice ends nothing: it says which outfit it is about. */
  private updateSuit({ suit }: SUpdateSuit): void {
    const saved = (suit?.index ?? 0) - 1;
    if (saved !== this.sent) return;
    this.sent = null;
    this.answered();
    App.TipsCtrl.popTip(formatLang(App._T.find('ArenaTips13'), saved + 1));
    if (saved !== this.clothesType) return this.onInfo();
    if (this.isAll && saved === 0) return this.showSuit(1);
    this.isAll = false;
    this.showSuit(saved);
  }
}

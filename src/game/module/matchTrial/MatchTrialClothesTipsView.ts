import { ContestEditor } from '#common/dressUp/contest/ContestEditor';
import { isSameOutfit, mapOf, savedRows } from '#common/dressUp/contest/outfit';
import { ClothesEffSettingConfHelp, eClothesEffId } from '#config/helpers/ClothesEffSettingConfHelp';
import { MatchTrialConfHelp } from '#config/helpers/MatchTrialConfHelp';
import type { ClosetConf } from '#config/rows/ClosetConf';
import { App } from '#core/App';
import type { CarriedCard } from '#core/utils/BattleDataVo';
import type { Group, Parts } from '#engine';
import type { SInfo, Suit } from '#proto/gen/matchtrial';
import { MatchTrialModel } from './MatchTrialModel.ts';

export interface MatchTrialClothesTipsView extends Parts<'MatchTrialClothesTipsViewSkin'> {}

/** Her one outfit for the trial, measured by what a level asks for today. It stays open after it has been saved. */
export class MatchTrialClothesTipsView extends ContestEditor {
  private checkNum = 1;
  private saved: Suit | null = null;
  private sent: Suit | null = null;
  private readonly model = App.getModel('MatchTrialModel');

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'MatchTrialClothesTipsViewSkin';
    this.__loadGroups = ['res_ux_MatchTrialClothesTipsView'];
  }

  protected override initUI(): void {
    super.initUI();
    const { MatchTrialDressView } = eClothesEffId;
    this.avatar!.avatarDBData.bShowClotheEff = ClothesEffSettingConfHelp.isShowClothesEffect(MatchTrialDressView);
  }

  override open(level: number): void {
    super.open();
    this.checkNum = level;
    const info = this.model.getMatchTrialInfo();
    if (!info) return;
    this.sortTab(info);
    this.model.addEventListen(MatchTrialModel.MATCHTRIAL_INFO_CHANGE, this.onInfo, this);
  }

  private termsOf({ theme }: SInfo) {
    return { theme, power: MatchTrialConfHelp.getMatchTrialConf(theme, this.checkNum)?.passPower ?? 0 };
  }

  /** Begins with the outfit that is saved. */
  private sortTab(info: SInfo): void {
    this.saved = info.suit;
    this.showCards(info.suit?.cardSlots ?? []);
    this.dressFor(this.termsOf(info), mapOf(this.latest()));
    this.viewItemSelector.showListType();
  }

  /** Told for many reasons: a new day, a card that has grown. What she has put on stays, unless another is saved now. */
  private onInfo(info: SInfo): void {
    const isOwn = this.sent !== null && isSameOutfit(info.suit, this.sent);
    if (!isOwn && !isSameOutfit(info.suit, this.saved)) return this.sortTab(info);
    if (isOwn) this.onSaved(info.suit!);
    this.changeTerms(this.termsOf(info));
    this.showScore();
    this.viewItemSelector.updateUI();
  }

  private onSaved(suit: Suit): void {
    this.saved = suit;
    this.sent = null;
    this.answered();
    this.showCards(suit.cardSlots);
    this.viewItemSelector.showListType();
  }

  protected override latest(): ClosetConf[] {
    return savedRows(this.saved?.clothesList);
  }

  protected override send(clothesList: { id: number }[], cardSlots: CarriedCard[]): void {
    this.sent = { clothesList, cardSlots };
    App.getCtrl('MatchTrialCtrl').CMatchTrialSaveSuit(this.sent, true);
  }
}

/*
 * Lets the player edit the one outfit she keeps for the trial, with the shared editor doing the
 * dressing. This class supplies both ends: told() gives the editor the server's outfit and the
 * terms to measure it by, and save() hands the result to the controller. The level given to open()
 * decides the power asked for.
 */
import { KeptOutfitEditor } from '#common/dressUp/contest/KeptOutfitEditor';
import { ClothesEffSettingConfHelp, eClothesEffId } from '#config/helpers/ClothesEffSettingConfHelp';
import { MatchTrialConfHelp } from '#config/helpers/MatchTrialConfHelp';
import { App } from '#core/App';
import type { Group, Parts } from '#engine';
import type { Suit } from '#proto/gen/matchtrial';
import { MatchTrialModel } from './MatchTrialModel.ts';

export interface MatchTrialClothesTipsView extends Parts<'MatchTrialClothesTipsViewSkin'> {}

/** Her one outfit for the trial, measured by what a level asks for today. */
export class MatchTrialClothesTipsView extends KeptOutfitEditor {
  private checkNum = 1;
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
    // told() looks up the asked power by this level, so it has to be set before the editor begins.
    this.checkNum = level;
    this.begin();
    // Only the full info is followed; a challenge's result goes out under another event.
    this.model.addEventListen(MatchTrialModel.MATCHTRIAL_INFO_CHANGE, this.onTold, this);
  }

  protected override told() {
    // Before the first push there is no outfit and theme 1 is assumed. A level without a row asks
    // for power 0.
    const { theme = 1, suit = null } = this.model.getMatchTrialInfo() ?? {};
    const power = MatchTrialConfHelp.getMatchTrialConf(theme, this.checkNum)?.passPower ?? 0;
    return { outfit: suit, terms: { theme, power } };
  }

  protected override save(suit: Suit): void {
    // With true the controller remembers this suit, and the toast appears once a push brings back
    // the same outfit, not at the moment of sending.
    App.getCtrl('MatchTrialCtrl').CMatchTrialSaveSuit(suit, true);
  }
}

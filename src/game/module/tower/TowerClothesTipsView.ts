import { KeptOutfitEditor } from '#common/dressUp/contest/KeptOutfitEditor';
import { TowerConfHelp } from '#config/helpers/TowerConfHelp';
import { App } from '#core/App';
import type { Group, Parts } from '#engine';
import type { TowerOutfit } from './TowerCtrl.ts';
import { TowerModel } from './TowerModel.ts';

export interface TowerClothesTipsView extends Parts<'TowerClothesTipsViewSkin'> {}

/** The outfit in which she climbs a tower, measured by what the next floor asks for. */
export class TowerClothesTipsView extends KeptOutfitEditor {
  private attrType = 1;
  private readonly model = App.getModel('TowerModel');

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'TowerClothesTipsViewSkin';
    this.__loadGroups = ['res_ux_TowerClothesTipsView'];
  }

  override open(attrType: number): void {
    super.open();
    this.attrType = attrType;
    this.begin();
    this.model.addEventListen(TowerModel.TOWER_INFO_CHANGE, this.onTold, this);
  }

  protected override told() {
    const { attrType } = this;
    const { level = 0, suit = null } = this.model.getTower(attrType) ?? {};
    return { outfit: suit, terms: { theme: attrType, power: TowerConfHelp.getTowerConf(attrType, level + 1)?.power ?? 0 } }; // biome-ignore format: one record
  }

  protected override save(suit: TowerOutfit): void {
    App.getCtrl('TowerCtrl').CTowerSaveSuit(this.attrType, suit);
  }
}

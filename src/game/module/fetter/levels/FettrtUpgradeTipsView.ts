import { AvatarDBData } from '#avatar/AvatarDBData';
import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { LevelUpView } from '#common/widgets/LevelUpView';
import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import type { FetterConf } from '#config/rows/fetter';
import { App } from '#core/App';
import type { Group, Parts } from '#engine';

export interface FettrtUpgradeTipsView extends Parts<'FettrtUpgradeTipsViewSkin'> {}

/** Where she stands behind the glass, so that her face fills it. */
const HERS = { x: 120, y: 1085, scaleX: 1.4, scaleY: 1.4 };

/** They are closer than before: his picture and hers in an open locket. What the levels bring is shown after it. */
export class FettrtUpgradeTipsView extends LevelUpView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'FettrtUpgradeTipsViewSkin';
    this.__loadGroups = ['res_ux_FettrtUpgradeTipsView'];
    this.imgHim.mask = this.heartHim;
    this.grpHer.mask = this.heartHer;
  }

  override open(before: FetterConf, now: FetterConf): void {
    super.open();
    const man = FetterConfHelp.getManConf(now.manId)!;
    this.labOldLevel.text = `${before.level}`;
    this.labLevel.text = `${now.level}`;
    this.labDes.text = App.StringUtils.formatLang(App._T.find('Fetter1'), man.name);
    this.imgHim.source = `assets/ui/places/cast/${man.dbName}_happy.png`;
    this.showHer();
    const gained = FetterConfHelp.getFetterLevelConfs(now.manId).filter(
      ({ level }) => level > before.level && level <= now.level,
    );
    App.RewardPopupViewCtrl.updataCloseDrawings(gained.flatMap(({ rewards }) => rewards.map(one => ({ ...one }))));
  }

  override close(): void {
    super.close();
    App.RewardPopupViewCtrl.popupView();
  }

  /** As she is dressed today. */
  private showHer(): void {
    const model = App.getModel('DressUpModel');
    const data = new AvatarDBData();
    data.initData({ dbName: 'body', dbType: 1, autoClean: true, autoPlayEffect: 'happy' });
    data.setDressByArr(model.getSuitClothes(model.data?.suitId ?? 1));
    this.grpHer.addChild(Object.assign(new AvatarDBEffect(data), HERS));
  }
}

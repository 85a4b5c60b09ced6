import { FetterEvents } from '#common/events/FetterEvents';
import { GuideConst } from '#common/guide/GuideConst';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { eRunActionType } from '#common/widgets/BaseItemRender';
import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import type { ManConf } from '#config/rows/fetter';
import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Collection, type Group, type Parts } from '#engine';

export interface FetterTipsView extends Parts<'FetterTipsViewSkin'> {}

/** Everybody whom she can get to know; those whom she has met come first. */
export class FetterTipsView extends BaseUxView {
  constructor(layer: Group | null = null) {
    super(layer);
    this.skinName = 'FetterTipsViewSkin';
  }

  override open(): void {
    super.open();
    Object.assign(this.list, { runActionType: eRunActionType.EnterEff4, selectedIndex: 0 });
    this.fill();
  }

  protected override addModelEvents(): void {
    App.getModel('FetterModel').addEventListen(FetterEvents.FETTER_LIST_CHANGE, this.refresh, this);
  }

  private refresh(): void {
    Object.assign(this.list, { runActionType: eRunActionType.Null });
    this.fill();
  }

  private fill(): void {
    const isKnown = ({ id }: ManConf) => App.getModel('FetterModel').getFetterManData(id) !== undefined;
    const all = FetterConfHelp.getManConfs();
    this.list.collection = new Collection([...all.filter(isKnown), ...all.filter(row => !isKnown(row))]);
    NewGuideMgr.getInstance().checkAnDoGuideByType(GuideConst.getNpc, all.length);
  }
}

import { SysPreviewEvents } from '#common/events/SysPreviewEvents';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { ShopConfHelp } from '#config/helpers/ShopConfHelp';
import { SystemInfo } from '#config/SystemInfo';
import type { SDelSysPreview, SSysPreview, SSysPreviewList } from '#proto/gen/actor';

declare module '#core/App' {
  interface Models {
    SysPreviewModel: SysPreviewModel;
  }
}

/** A system that has opened and waits to be shown. */
export interface NewSystem {
  sysId: SystemInfo;
}

/** The systems that are announced before they open, and those that have opened since and wait to be shown. */
export class SysPreviewModel extends SysPreviewEvents {
  private previews: SSysPreview[] | undefined;
  private newOpen: NewSystem[] = [];

  getSysList(): readonly SSysPreview[] | undefined {
    return this.previews;
  }

  getSysPreview(sysId: number): SSysPreview | undefined {
    return this.previews?.find(preview => preview.sysId === sysId);
  }

  getSysNewOpenList(): readonly NewSystem[] {
    return this.newOpen;
  }

  delSysNewOpenList(sysId: number): void {
    this.newOpen = this.newOpen.filter(system => system.sysId !== sysId);
  }

  /** The clothes shop opens with the story, unannounced: told of each step in it, by the sections' ids. */
  addClosetShopSysOpen(before: number, now: number): void {
    if (!isPastShop(before) && isPastShop(now)) this.newOpen.push({ sysId: SystemInfo.CLOTHES_SHOP });
  }

  // ---- what the server tells

  onSysPreviewListChange(push: SSysPreviewList): void {
    this.previews = push.list;
    this.dispatch(SysPreviewModel.UPDATE_SYSPREVIEW_LIST_CHANGE, push);
  }

  onUpdateSysPreviewChange(push: SSysPreview): void {
    const others = this.previews ?? [];
    const isKnown = others.some(({ sysId }) => sysId === push.sysId);
    this.previews = isKnown ? others.map(old => (old.sysId === push.sysId ? push : old)) : [...others, push];
    this.dispatch(SysPreviewModel.UPDATE_DELSYSPREVIEW_CHANGE, push);
  }

  /** It has opened. */
  onDelSysPreviewChange(push: SDelSysPreview): void {
    const preview = this.getSysPreview(push.sysId);
    this.previews = this.previews?.filter(other => other !== preview);
    if (preview && GameWinManager.getSysUnlockConfig(push.sysId)?.isShowTips) this.newOpen.push(preview);
    this.dispatch(SysPreviewModel.DEL_SYSPREVIEW_CHANGE, push);
  }
}

/** A section without a row lies beyond the end of the story. */
function isPastShop(sectionId: number): boolean {
  return ShopConfHelp.isPastClothesShop(
    PlotConfHelp.getPlotSectionConf(sectionId) ?? PlotConfHelp.getMaxPlotSectionConf(),
  );
}

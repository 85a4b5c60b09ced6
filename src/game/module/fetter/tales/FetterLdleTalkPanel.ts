import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import type { FetterChatConf } from '#config/rows/fetter';
import type { Parts } from '#engine';
import { TalesPanel } from './tales.ts';

export interface FetterLdleTalkPanel extends Parts<'FetterLdleTalkPanelSkin'> {}

/** His talks. */
export class FetterLdleTalkPanel extends TalesPanel<FetterChatConf> {
  constructor() {
    super();
    this.skinName = 'FetterLdleTalkPanelSkin';
  }

  protected get rows() {
    return this.list;
  }

  protected find(manId: number): FetterChatConf[] {
    return FetterConfHelp.getFetterChatList(manId);
  }
}

import type { HeadFrameConf } from '#config/rows/role';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { RES_DIR_HEAD_FRAME } from '#core/res/directories';
import type { Parts } from '#engine';
import { BaseItemRender } from '../BaseItemRender.ts';

export interface HeadFrameCom extends Parts<'HeadFrameSkin'> {}

/** A frame to choose, locked as long as the player has not got it. */
export class HeadFrameCom extends BaseItemRender<HeadFrameConf> {
  constructor() {
    super();
    this.skinName = 'HeadFrameSkin';
  }

  protected override dataChanged(): void {
    const { id, icon } = this._data ?? {};
    this.imgLock.visible = id !== undefined && !App.getModel('RoleModel').getHeadFrame(id);
    this.imgFrame.source = icon ? `${RES_DIR_HEAD_FRAME}${icon}.png` : '';
  }
}

registerClasses({ HeadFrameCom });

import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { StringUtils } from '#core/texts/StringUtils';
import type { Parts } from '#engine';
import type { Notice } from './HorseRaceLampModel.ts';

export interface NoticeBtn extends Parts<'NoticeBtnSkin'> {}

/** A note on the pillar: one of the announcements. */
export class NoticeBtn extends BaseItemRender<Notice> {
  constructor() {
    super();
    this.skinName = 'NoticeBtnSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    this.labDes.textFlow = StringUtils.parseHtmlText(this._data?.title ?? '');
    // Nobody pastes straight.
    this.grpNote.rotation = [-1.5, 1, -0.6, 1.4][this.itemIndex % 4]!;
  }
}

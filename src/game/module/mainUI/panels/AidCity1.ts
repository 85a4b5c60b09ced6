import type { EntryConf } from '#config/rows/mainUI';
import type { Group, Image, Label } from '#engine';
import { GiftCountdown } from '../entries/GiftCountdown.ts';
import { AidCity } from './AidCity.ts';

/** Those whose names have two characters. */
const SHORT = ['icon_sc', 'icon_yuek'];
const GIFTS = 'TimeLimitGiftTipsView';

export interface AidCity1 {
  /** The ground of the name, and that of a locked one. */
  imgTextDi: Image;
  imgTextDi2: Image;
  grpInfo: Group;
  grpTime: Group;
  labTime: Label;
}

/** An entry at the left of the main screen: an activity, most of which come and go. */
export class AidCity1 extends AidCity {
  private readonly countdown = new GiftCountdown(this);

  protected override get ownSkin(): string {
    return 'AidCity1Skin';
  }

  /** The ground behind it tells enough. */
  protected override get hasFadedName(): boolean {
    return false;
  }

  protected override dataChanged(): void {
    super.dataChanged();
    if (this.visible && this._data?.entrance[0] === GIFTS) this.countdown.start();
  }

  /** The edition that lives on adverts sells no gifts. */
  protected override isShown(row: EntryConf): boolean {
    return super.isShown(row) && !(AppVars.isAd && row.entrance[0] === GIFTS);
  }

  protected override showPictures(row: EntryConf): void {
    super.showPictures(row);
    const width = SHORT.includes(row.showIcon) ? 1 : 2;
    this.imgTextDi.source = `mainUI_json.icon_bg_0${width}`;
    this.imgTextDi2.visible = this.isPreviewed;
    if (this.isPreviewed) this.imgTextDi2.source = `mainUI_json.icon_bgdisable_0${width}`;
  }

  override removeAllListener(): void {
    super.removeAllListener();
    this.countdown.stop();
  }
}

import { RoomView } from '#common/RoomView';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { StringUtils } from '#core/texts/StringUtils';
import { DateUtils } from '#core/time/DateUtils';
import { dayStart } from '#core/time/newDay';
import { Ease, Ev, type Group, type Parts, Tween } from '#engine';
import { storage } from '#engine/host/storage';
import type { Notice } from './HorseRaceLampModel.ts';

/** Until then the login screen leaves the board alone; "0" for no such time. */
const NEXT_TIME = 'NOTICE_NEXT_TIME';
const TURN = 300;

export interface NoticeTipsView extends Parts<'NoticeTipsViewSkin'> {}

/** The poster pillar, with what the operator announces. */
export class NoticeTipsView extends RoomView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'NoticeTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.CHANGE, this.list, this.turn);
    this.addTouchEvent(this.grpTick, () => this.tick(!this.imgTick.visible));
  }

  override open(): void {
    super.open();
    this.tick(Number(storage.getItem(NEXT_TIME)) > 0);
    UxUtils.setList(this.list, App.getModel('HorseRaceLampModel').getNotice());
    this.list.selectedIndex = 0;
    this.show();
  }

  override close(): void {
    super.close();
    // By the device's clock: who plays at night still sees the old day's board.
    const tomorrow = dayStart(Date.now()) + DateUtils.MS_PER_DAY;
    storage.setItem(NEXT_TIME, this.imgTick.visible ? `${tomorrow}` : '0');
  }

  private tick(isSet: boolean): void {
    this.imgTick.visible = isSet;
  }

  private show(): void {
    const { title = '', content = '' } = (this.list.selectedItem as Notice | undefined) ?? {};
    this.labTitle.textFlow = StringUtils.parseHtmlText(title);
    this.labContent.textFlow = StringUtils.parseHtmlText(content);
    this.scroller.stop();
    this.grpText.scrollY = 0;
  }

  /** The pillar turns: one poster goes round the corner, the next one comes. */
  private turn(): void {
    App.SoundMgr.playUIClick();
    Tween.get(this.grpPoster, { override: true })
      .to({ scaleX: 0.06 }, TURN / 2, Ease.quadIn)
      .call(this.show, this)
      .to({ scaleX: 1 }, TURN / 2, Ease.quadOut);
  }
}

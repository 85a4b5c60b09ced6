import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf } from '#common/ViewConf';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { type Group, Tween } from '#engine';

const SHOWN = 5000;
const FADE = 500;
const [FROM, TO] = [100, 125];
const MESSAGES = 3;

/** Tells for a moment that a guest has written, and leads to her message. */
export class GuestBubble {
  /** As many new messages as she has been told of. */
  private told = 0;

  constructor(private readonly bubble: Group) {}

  /** Each message is worth one look. */
  update(): void {
    const guests = App.getModel('CustomerModel');
    const news = guests.getTopicList().flatMap(({ id }) => guests.getNewMessageList(id)).length;
    const isMore = news > this.told;
    this.told = news;
    if (isMore && GameWinManager.getIsOpen(SystemInfo.CUSTOMER, false)) this.setShow(!this.isOpen);
  }

  /** She is with her guests already. */
  private get isOpen(): boolean {
    return [ViewConf.CustomerView, ViewConf.CustomerChatView].some(({ key }) => App.ViewMgr.isShow(key));
  }

  setShow(show: boolean): void {
    const { bubble } = this;
    bubble.visible = show;
    Tween.removeTweens(bubble);
    if (!show) return;
    Object.assign(bubble, { alpha: 0, y: FROM });
    Tween.get<Group>(bubble)
      .to({ alpha: 1, y: TO }, FADE)
      .wait(SHOWN)
      .to({ alpha: 0 }, FADE)
      .call(() => (bubble.visible = false));
  }

  onTouch(): void {
    this.setShow(false);
    GameWinManager.setWinID(SystemInfo.CUSTOMER, [MESSAGES]);
  }
}

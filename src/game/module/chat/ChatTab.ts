import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { eChat } from '#config/chatTypes';
import type { SystemInfo } from '#config/SystemInfo';
import { type Parts, Tween } from '#engine';

export interface ChatTabData {
  channel: eChat;
  system: SystemInfo;
  name: string;
  /** The bird, and the same when it sings. */
  picture: string;
  singing: string;
}

const HOP = 12;

export interface ChatTab extends Parts<'ChatTabSkin'> {}

/** A channel: a bird on the wire, with its name below. The chosen one sings. */
export class ChatTab extends BaseItemRender<ChatTabData> {
  constructor() {
    super();
    this.skinName = 'ChatTabSkin';
    this.touchChildren = false;
  }

  /** Somebody has said something there. */
  hop(): void {
    Tween.get(this.grpBird, { override: true }).set({ y: 0 }).to({ y: -HOP }, 100).to({ y: 0 }, 100);
  }
}

import type { AdCouponBaseView } from '#common/advert/AdCouponBaseView';
import { shopTips } from '#common/shopTips';
import { ViewConf } from '#common/ViewConf';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ownHead } from '#common/widgets/heads/ownHead';
import { AdType } from '#config/AdType';
import { eLeftItem } from '#config/guestMessages';
import { CustomerConfHelp } from '#config/helpers/CustomerConfHelp';
import { GuestItemConfHelp } from '#config/helpers/GuestItemConfHelp';
import type { Award } from '#config/rows/award';
import type { GuestMessageConf } from '#config/rows/guest';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { ShaderUtil } from '#core/effects/ShaderUtil';
import { showSlowTap } from '#core/stage/slowTap';
import { UxUtils } from '#core/stage/UxUtils';
import { type Button, Ease, Ev, type ItemTap, type Parts, Tween } from '#engine';
import type { GuestSearch } from '#game/module/dressUp/DressUpModel';
import { ProtoMap } from '#proto/ProtoMap';
import type { MessageRow } from '../CustomerModel.ts';
import { portraitOf } from '../portraits.ts';
import { Countdown } from './Countdown.ts';
import type { CustomerChatStrList } from './CustomerChatStrList.ts';
import type { CustomerChatView } from './CustomerChatView.ts';
import { type RowState, rowState } from './rowState.ts';
import { TypedText } from './TypedText.ts';

/** The player's turn comes a moment after the line before it. */
const PAUSE = 1500;
const FLASH = 200;
const COMING = 160;
const ON_THE_LINE = 3;
const SLIP = { withButton: 460, alone: 330 };
const THING = { withButton: 320, alone: 230 };

export interface CustomerChatList extends Parts<'CustomerChatListSkin'> {}

/** A message in a conversation: a line, one that is being written, or the player's turn. */
export class CustomerChatList extends BaseItemRender<MessageRow> {
  private readonly text: TypedText;
  private readonly countdown: Countdown;
  private chosen = -1;

  constructor() {
    super();
    this.visible = false;
    this.skinName = 'CustomerChatListSkin';
    this.text = new TypedText(this.labText, this.labMeasure, () => this.model.closeMessage(this.data!.id));
    this.countdown = new Countdown(this, () => {
      this.model.tellDue(this.row.topicId);
      this.showState();
    });
  }

  private get model() {
    return App.getModel('CustomerModel');
  }

  private get row(): GuestMessageConf {
    return CustomerConfHelp.getGuestMessageConf(this.data!.id)!;
  }

  override initData(): void {
    const send = (option?: number) => App.getCtrl('CustomerCtrl').CGuestSendMessage(this.data!.id, option);
    this.addEvent(Ev.ITEM_TAP, this.listOptions, this.choose);
    this.addTouchEvent(this.btnReply, () => (this.chosen < 0 ? this.flash() : send(this.chosen + 1)));
    this.addTouchEvent(this.btnReturn, () => send(eLeftItem.RETURNED));
    this.addTouchEvent(this.btnKeep, () => send(eLeftItem.KEPT));
    this.addTouchEvent(this.btnAccept, () => send());
    this.addTouchEvent(this.btnOutfit, this.pickOutfit);
    this.addTouchEvent(this.btnAdd, this.hurry);
    for (const button of [this.btnReplyAgain, this.btnRematch]) {
      this.addTouchEvent(button, () => this.offer(AdType.GUEST_REPLY, '顾客留言', '观看视频可重新回复'));
    }
    this.addTouchEvent(this.btnRechoose, () => this.offer(AdType.GUEST_ITEM, '物品重选', '观看视频可重新选择'));
  }

  protected override dataChanged(): void {
    this.countdown.stop();
    if (this.data && CustomerConfHelp.getGuestMessageConf(this.data.id)) this.showState();
  }

  private showState(): void {
    const { data, row } = this;
    const state = rowState(row.type, data!, this.model.getIsBreak(row.topicId));
    this.currentState = state;
    this.shows[state](data!, row);
    this.appear();
  }

  private readonly shows: Record<RowState, (message: MessageRow, row: GuestMessageConf) => void> = {
    custom: (_, { content }) => this.say(content?.[0]),
    oneself: ({ option = 0 }, { content }) => {
      this.head.data = ownHead();
      this.head.touchEnabled = false;
      this.say(content?.[option - 1]);
    },
    addSpeed: message => {
      this.showGuest();
      this.labText.text = '';
      this.labText.width = this.labText.height = Number.NaN;
      this.countdown.start(message);
    },
    reply: ({ option, isCorrect }, { options }) => {
      this.chosen = -1;
      UxUtils.setList(this.listOptions, options);
      this.btnReply.visible = !option;
      this.btnReplyAgain.visible = Boolean(option) && !isCorrect;
      App.TimerMgr.removeAll(this);
      App.TimerMgr.delayFrame(3, this.closeOptions, this);
    },
    thing: ({ option }, { item, tips, options = [] }) => {
      this.imgThing.source = `guestItem_${item}_png`;
      this.labThing.text = GuestItemConfHelp.getGuestItemConf(item as number)?.name ?? '';
      this.labRemark.text = tips ?? '';
      [this.btnReturn.label, this.btnKeep.label] = options as [string, string];
      for (const button of [this.btnReturn, this.btnKeep]) button.visible = button.includeInLayout = !option;
      this.btnRechoose.visible = this.btnRechoose.includeInLayout = option === eLeftItem.KEPT;
      this.grpThing.height = option === eLeftItem.RETURNED ? THING.alone : THING.withButton;
    },
    getItem: (_, { item }) => {
      this.slotGift.data = item as Award;
    },
    clothes: ({ clotheIds = [] }, { content, item }) => {
      this.say(content?.[0]);
      this.hang(item as GuestSearch[]);
      // In a conversation that has broken off there is an answer already.
      this.offerOutfit(clotheIds.length ? this.btnRematch : this.btnOutfit);
    },
    icon: ({ clotheIds = [], isCorrect }) => {
      this.hang(clotheIds.slice(0, ON_THE_LINE));
      this.offerOutfit(isCorrect ? null : this.btnRematch);
    },
    tips: (_, { tips }) => {
      this.labTips.text = tips ?? '';
    },
    block: (_, { tips }) => {
      this.labBlock.text = tips ?? '';
    },
  };

  private showGuest(): void {
    const topic = CustomerConfHelp.getGuestTopicConf(this.row.topicId);
    this.imgGuest.source = portraitOf(topic?.guestId ?? 1).head;
  }

  /** A refresh doesn't begin anew what is being written. */
  private say(text = ''): void {
    this.showGuest();
    if (!this.text.isTyping) this.text.show(text, this.model.getIsMessageId(this.data!.id));
  }

  private hang(things: readonly (GuestSearch | number)[]): void {
    this.imgLine.source = `assets/ui/places/chat/line_${things.length}.png`;
    UxUtils.setList(this.listWishes, things);
  }

  private offerOutfit(way: Button | null): void {
    for (const button of [this.btnOutfit, this.btnRematch]) button.visible = button === way;
    this.grpSlip.height = way ? SLIP.withButton : SLIP.alone;
  }

  // ---- it comes

  private appear(): void {
    const { TimerMgr } = App;
    TimerMgr.remove(this.show, this);
    const waits = this.model.getIsDelayTime(this.data!.id);
    if (!waits) return this.comeIn();
    this.visible = this.includeInLayout = false;
    TimerMgr.doTimer(PAUSE, 1, this.show, this);
  }

  private comeIn(): void {
    if (this.visible) return;
    this.visible = this.includeInLayout = true;
    Object.assign(this, { alpha: 0, zoom: 0.9 });
    Tween.get<CustomerChatList>(this, { override: true }).to({ alpha: 1, zoom: 1 }, COMING, Ease.quadOut);
  }

  private show(): void {
    this.comeIn();
    App.ViewMgr.getView<CustomerChatView>(ViewConf.CustomerChatView.key)?.scroll(true);
  }

  // ---- answers

  private get optionRows(): CustomerChatStrList[] {
    return this.listOptions.children as CustomerChatStrList[];
  }

  private isClosed(index: number): boolean {
    return this.data!.disabledOpts?.includes(index + 1) ?? false;
  }

  private closeOptions(): void {
    for (const row of this.optionRows) {
      const closed = this.isClosed(row.itemIndex);
      ShaderUtil.setGray(row, closed);
      row.touchEnabled = !closed;
    }
  }

  private choose({ itemIndex }: ItemTap<string>): void {
    if (this.btnReplyAgain.visible || this.isClosed(itemIndex)) return;
    this.chosen = itemIndex;
    for (const row of this.optionRows) row.lit = row.itemIndex === itemIndex;
  }

  /** One of these has to be chosen first. */
  private flash(): void {
    const rows = this.optionRows.filter(row => !this.isClosed(row.itemIndex));
    const light = (on: boolean) => {
      for (const row of rows) row.lit = on || row.itemIndex === this.chosen;
    };
    light(true);
    App.TimerMgr.doTimer(FLASH, 1, () => light(false), this);
  }

  private pickOutfit(): void {
    const { id } = this.data!;
    const isSending = () => App.Session.isWaitingFor(ProtoMap.guestSendMessage);
    if (isSending()) return;
    const button = this.btnOutfit.visible ? this.btnOutfit : this.btnRematch;
    const send = (clotheIds?: number[]) => {
      if (!clotheIds?.length) return;
      App.getCtrl('CustomerCtrl').CGuestSendMessage(id, undefined, clotheIds);
      showSlowTap(isSending, button);
    };
    App.ViewMgr.open(ViewConf.CustomerClothesTipsView, [this.row], new CallFunc(send, this));
  }

  private hurry(): void {
    const { id, time = 0 } = this.data!;
    shopTips(time, new CallFunc(() => App.getCtrl('CustomerCtrl').CGuestMessageAcc(id), this));
  }

  private offer(advert: AdType, title: string, text: string): void {
    const dialog = App.ViewMgr.open<AdCouponBaseView>(ViewConf.AdCouponBaseView, [advert, this.data!.id]);
    dialog?.setTitle(title);
    dialog?.setDis(text);
  }

  protected override onRemoved(): void {
    super.onRemoved();
    this.text.stop();
    this.countdown.stop();
  }
}

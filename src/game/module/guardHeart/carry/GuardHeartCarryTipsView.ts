import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts } from '#engine';
import type { Card } from '#proto/gen/guardheart';
import { GuardHeartModel } from '../GuardHeartModel.ts';

/** Where an outfit carries a card. */
export interface CardSlot {
  slotId: number;
  cardId: number;
}

/** The place that is being filled, with what the outfit is scored for. */
export interface WorkingSlot {
  slotId: number;
  theme: number;
  cardId?: number;
}

/** It gets the one record that later picks change: the outfit's score follows them. */
type Preview = (this: object, slots: WorkingSlot[]) => void;

export interface GuardHeartCarryTipsView extends Parts<'GuardHeartCarryTipsViewSkin'> {}

/**
 * The player chooses the card that goes with an outfit, the best ones first, while the editor above shows what it would
 * score. The close callback gets the new list of `CardSlot`, or nothing and true when she has changed her mind.
 */
export class GuardHeartCarryTipsView extends BaseUxView {
  private theme = 0;
  private clothes: readonly number[] = [];
  private cards: Card[] = [];
  private slot!: WorkingSlot;
  /** What was tapped last. */
  private chosen: Card | null = null;
  private preview!: () => void;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuardHeartCarryTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.labTitle.text = App._T.find('TITLE17');
    this.addEvent(Ev.TAP, this.imgBg, () => this.leave([null, true]));
    this.addTouchEvent(this.btnOk, this.confirm);
    this.addEvent(Ev.ITEM_TAP, this.list, () => this.choose());
  }

  protected override addModelEvents(): void {
    this.model.addEventListen(GuardHeartModel.GUARDHEART_LIST_CHANGE, this.onCards, this);
  }

  override open(
    theme: number,
    clothes: readonly number[],
    carried: readonly CardSlot[],
    preview: Preview,
    editor: object,
  ): void {
    super.open();
    Object.assign(this, { theme, clothes });
    this.preview = () => preview.call(editor, [this.slot]);
    [this.cards] = this.model.getAttrCardList(theme, clothes);
    const positions = GuardHeartConfHelp.getGuardHeartPosList();
    const owned = carried.filter(({ cardId }) => this.model.getCardData(cardId));
    const cardAt = (position: number) => owned.find(({ slotId }) => slotId === position)?.cardId;
    // One place is filled: that which holds a card already, or else the first.
    const slotId = (positions.find(({ id }) => cardAt(id)) ?? positions[0])?.id;
    if (slotId === undefined) return this.leave([[]]);
    this.slot = { slotId, theme, cardId: carried.length ? cardAt(slotId) : this.cards[0]?.id };
    if (!carried.length) this.preview();
    this.list.selectedIndex = 0;
    this.show();
  }

  private get model() {
    return App.getModel('GuardHeartModel');
  }

  private show(): void {
    const { cardId } = this.slot;
    this.position.data = { ...this.slot };
    const row = cardId === undefined ? null : GuardHeartConfHelp.getGuardHeartConf(cardId);
    this.imgCard.source = row ? ItemConfHelp.getCardItemIcon(row) : null;
    UxUtils.setList(this.list, this.cards.map(cardData => ({ cardData, isPos: cardData.id === cardId }))); // biome-ignore format: one step
  }

  private choose(): void {
    const card = this.cards[this.list.selectedIndex];
    if (!card) return;
    this.chosen = card;
    this.slot.cardId = card.id;
    this.preview();
    this.show();
  }

  /** A card that has been raised meanwhile may be the best one now. */
  private onCards(): void {
    [this.cards] = this.model.getAttrCardList(this.theme, this.clothes);
    const { chosen } = this;
    this.show();
    if (chosen) this.list.selectedIndex = this.cards.findIndex(({ id }) => id === chosen.id);
    this.choose();
  }

  private confirm(): void {
    const { slotId, cardId } = this.slot;
    this.leave([cardId === undefined ? [] : [{ slotId, cardId }]]);
  }

  private leave(answer: [slots: CardSlot[]] | [slots: null, hasChangedHerMind: true]): void {
    this.closeCb?.exep(answer);
    this.closeSelf();
  }
}

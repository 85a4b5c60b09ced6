import { RoomView } from '#common/RoomView';
import { eRunActionType } from '#common/widgets/BaseItemRender';
import { IllustratedConfHelp, type TypeSuitItem } from '#config/helpers/IllustratedConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import type { Group, Parts } from '#engine';
import type { IllustrationSuit } from '#proto/gen/closet';
import { IllustratedModel } from '../IllustratedModel.ts';
import type { BoundSuit } from './IllustratedLevelTipsList.ts';

export interface IllustratedLevelTipsView extends Parts<'IllustratedLevelTipsViewSkin'> {}

/** One volume, with all issues that belong into it. */
export class IllustratedLevelTipsView extends RoomView {
  private book!: TypeSuitItem;
  private suits: BoundSuit[] = [];

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'IllustratedLevelTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnBack, this.closeSelf);
  }

  protected override addModelEvents(): void {
    const handbook = App.getModel('IllustratedModel');
    handbook.addEventListen(IllustratedModel.ILLUSTRATION_INFO_CHANGE, this.updateSuits, this);
    handbook.addEventListen(IllustratedModel.ILLUSTRATION_LEVEL_CHANGE, this.updateBook, this);
  }

  /** What can be collected comes first, what has been last. */
  override open(book: TypeSuitItem): void {
    super.open();
    this.book = book;
    this.header.setIsRed(true);
    this.header.data = book;
    const handbook = App.getModel('IllustratedModel');
    const rank = ({ type, suitConf: { id } }: BoundSuit) =>
      !handbook.checkCanCollectReward(id, type) ? 2 : IllustratedConfHelp.isComplete(id) ? 0 : 1;
    this.suits = IllustratedConfHelp.getSuitTypeList(book)
      .map(suitConf => ({ type: book.type, suitConf }))
      .sort((a, b) => rank(a) - rank(b));
    this.list.updateSource(this.suits, eRunActionType.EnterEff1);
  }

  /** All stay where they are, also what has just been collected. */
  private updateSuits(changed: readonly IllustrationSuit[]): void {
    if (changed.length !== 1) {
      this.list.updateSource(this.suits, eRunActionType.Null);
      return;
    }
    const row = this.suits.findIndex(({ suitConf }) => suitConf.id === changed[0]!.id);
    if (row >= 0) UxUtils.updateItem(this.list.collection as never, this.suits[row], row);
  }

  private updateBook(): void {
    this.header.data = this.book;
  }
}

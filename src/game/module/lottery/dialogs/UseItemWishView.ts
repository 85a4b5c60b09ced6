/*
 * Puts the question for a wish paid with tokens. The opener hands open a question number and an
 * index; the view fills in the text and the tokens in the bag, and only the ok button passes the
 * index on to LotteryCtrl. The tick lives in the picture until then, and its stored value lives in
 * WishModel, so it outlasts the view.
 */
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { WishConfHelp } from '#config/helpers/WishConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import { LotteryType } from '../LotteryCtrl.ts';

/**
 * The key is not a number of tokens: 2 asks about ten. A key that is missing here leaves the
 * question blank.
 */
const QUESTIONS: Record<number, string> = {
  1: '是否消耗1张祈愿券进行单次祈愿？',
  2: '是否消耗10张祈愿券进行十连祈愿？',
};

export interface UseItemWishView extends Parts<'UseItemWishSkin'> {}

/** Asks before a wish takes tokens, until the player has had enough of that. */
export class UseItemWishView extends BaseUxView {
  /** Wishes go out without a question, until somebody else may play: her tokens are her own. */
  static get bUseAuto(): boolean {
    return App.getModel('WishModel').isTrusted;
  }
  static set bUseAuto(value: boolean) {
    App.getModel('WishModel').isTrusted = value;
  }

  protected wishCount = 1;
  protected index = 0;
  protected defaultStr = '';

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'UseItemWishSkin';
  }

  protected override initData(): void {
    super.initData();
    // The skin's text is the template, so it is kept before open writes over it: with 3 tokens,
    // `（手里有{0}张）` becomes `（手里有3张）`, and the next open still finds its `{0}`.
    this.defaultStr = this.labHasNum.text;
  }

  private get tokenId(): number {
    return WishConfHelp.getWishCommConf().tokenItemId;
  }

  protected override initUI(): void {
    super.initUI();
    this.title = '祈愿';
    this.imgIcon.source = ItemConfHelp.getItemIcon(ItemConfHelp.getItemConf(this.tokenId), eItemType.ITEM);
    this.addTouchEvent(this.grpGou, this.tick);
    this.addTouchEvent(this.btnOk, this.wish);
    for (const button of [this.btnCancel, this.eBackBtn]) this.addTouchEvent(button, this.closeSelf);
  }

  override open(wishCount: number, index: number): void {
    super.open();
    this.wishCount = wishCount;
    this.index = index;
    this.labUseMoney.text = QUESTIONS[wishCount] ?? '';
    this.labHasNum.text = formatLang(this.defaultStr, App.getModel('BagModel').getItemNum(this.tokenId));
  }

  private tick(): void {
    this.imgGou.visible = !this.imgGou.visible;
  }

  private wish(): void {
    // Stored on ok alone, so a tick followed by cancel changes nothing, and ok without a tick
    // stores false.
    UseItemWishView.bUseAuto = this.imgGou.visible;
    App.getCtrl('LotteryCtrl').CLotteryDo(LotteryType.WISH, this.index);
    this.closeSelf();
  }
}

import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { newAvatar } from '#avatar/newAvatar';
import { ClosetConfHelp, type ClothSearch } from '#config/helpers/ClosetConfHelp';
import { MatchTrialConfHelp } from '#config/helpers/MatchTrialConfHelp';
import type { ClosetConf } from '#config/rows/closet';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { UxUtils } from '#core/stage/UxUtils';
import type { CarriedCard } from '#core/utils/BattleDataVo';
import { updateAvatarDbData } from '#core/utils/dressing';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, Ev, type List, type StageTouch, Tween } from '#engine';
import { TryOnEvents } from '../../events/DressUpEvents.ts';
import { CommonTipsViewParam } from '../../tips/CommonTipsViewParam.ts';
import { ViewConf } from '../../ViewConf.ts';
import { Backstage } from './Backstage.ts';
import { Mirror } from './Mirror.ts';
import { isDecent, isJewelry, mapOf, type Worn, wornRows } from './outfit.ts';
import type { ContestParts } from './parts.ts';

/** Before the mirror. */
const SIZE = 0.645;

/** What a contest asks for. */
export interface ContestTerms {
  /** 1 charm, 2 grace, 3 lively. */
  theme: number;
  /** 0 when any score will do. */
  power: number;
}

/**
 * She dresses for a contest: before the mirror, above the sheet of clothes. An editor says with `dressFor` what the contest
 * asks for and in what she begins, and with `send` where the finished outfit goes; it calls `answered` when that has
 * arrived. All between is the same for every contest.
 */
export abstract class ContestEditor extends BaseUxView {
  protected terms: ContestTerms = { theme: 0, power: 0 };
  /** The cards that her score counts. */
  protected cards: readonly CarriedCard[] = [];
  protected avatar: AvatarDBEffect | null = null;
  protected readonly dressUp = App.getModel('DressUpModel');
  private isSending = false;
  private mirror: Mirror | null = null;
  private room: Backstage | null = null;

  /** Gives the outfit away: to be kept, or to the judges. */
  protected abstract send(clothes: { id: number }[], cards: CarriedCard[]): void;

  private get parts(): ContestParts {
    return this as unknown as ContestParts;
  }

  get tryOn() {
    return this.dressUp.tempModel;
  }

  protected get jewelryMax(): number {
    return MatchTrialConfHelp.getMatchTrialMiscConf().jewelryMax;
  }

  protected override initUI(): void {
    super.initUI();
    this.mirror = new Mirror(this.parts.grpBulbs);
    this.room = new Backstage(this.parts);
    this.avatar = newAvatar({ scaleX: SIZE, scaleY: SIZE });
    this.parts.grpPosition.addChild(this.avatar);
    this.parts.imgSearch.visible = false;
    this.listenToTaps();
    this.room.place();
    this.showSheet(true);
  }

  /** She stands before the mirror in this outfit. Steps that led to another one are gone. */
  protected dressFor(terms: ContestTerms, clotheMap: Record<number, number>): void {
    this.changeTerms(terms);
    this.tryOn.data = { id: 0, suitName: '临时', clotheMap };
    this.tryOn.addEventListen(TryOnEvents.ON_DATA_CHANGED, this.updateModel, this, true);
  }

  /** Asks for something else, while she keeps on what she wears. */
  protected changeTerms(terms: ContestTerms): void {
    this.terms = terms;
    this.dressUp.theme = terms.theme;
    this.mirror!.theme = terms.theme;
    this.parts.labStrength.text = terms.power ? `需要 ${terms.power}` : '';
  }

  // ---- what she wears

  get clothes(): number[] {
    return wornRows(this.tryOn.data).map(({ id }) => id);
  }

  /** `isWhole`: a whole outfit has taken the place of the one before. */
  private updateModel(isWhole?: boolean): void {
    const { tryOn, avatar, parts, jewelryMax } = this;
    const rows = wornRows(tryOn.data);
    if (rows.filter(isJewelry).length > jewelryMax) {
      this.say('', `本关最多可穿戴${jewelryMax}个饰品哦`);
      if (!isWhole && tryOn.canUndo()) return tryOn.undoData();
      tryOn.data.clotheMap = mapOf(ClosetConfHelp.getJewelryLimit(rows, this.terms.theme));
    }
    const { unSelectedId } = tryOn.data;
    if (!avatar) return;
    if (unSelectedId) avatar.avatarDBData.takeOffDress(unSelectedId);
    updateAvatarDbData(avatar.avatarDBData, this.clothes);
    this.showScore();
    parts.labJewelryNum.text = `饰品 ${wornRows(tryOn.data).filter(isJewelry).length}/${jewelryMax}`;
    parts.btnLately.enabled = this.latest().length > 0;
    parts.btnPrev.enabled = tryOn.canUndo();
    parts.btnNext.enabled = tryOn.canRedo();
    parts.btnClearSuit.enabled = tryOn.canClear();
    this.onOutfit(tryOn.data);
    parts.viewItemSelector.updateUI();
  }

  /** She wears something else now. */
  protected onOutfit(_outfit: Worn): void {}

  /** What she would score, with these cards. */
  protected showScore(cards = this.cards): number {
    const { theme, power } = this.terms;
    const carried = cards.map(({ cardId = 0 }) => ({ cardId }));
    const score = ClosetConfHelp.getSuitAllAttr(this.clothes, carried, theme);
    this.parts.labThemeNum.text = `${score}`;
    this.mirror!.show(power ? score / power : 1);
    return score;
  }

  /** Puts on a whole outfit, and shows its pieces. The way back is one step. */
  protected putOn(rows: readonly ClosetConf[]): void {
    if (!rows.length) return;
    this.tryOn.selectMaxClosets(rows, true);
    this.parts.viewItemSelector.showListOnekey(rows);
  }

  /** What she wore the last time, for the button that brings it back. */
  protected abstract latest(): readonly ClosetConf[];

  // ---- taps

  private listenToTaps(): void {
    const { parts } = this;
    this.addTaps([
      [parts.btnBack, this.leave],
      [parts.btnPrev, () => this.tryOn.undoData()],
      [parts.btnNext, () => this.tryOn.redoData()],
      [parts.btnClearSuit, () => this.tryOn.clearData()],
      [parts.btnLately, () => this.putOn(this.latest())],
      [parts.btnCard, this.goOn],
      [parts.btnBrowse, () => this.room!.browse(true)],
      [parts.btnSearch, this.search],
    ]);
    const cards = this.part('list');
    if (cards) this.addTaps([[cards, this.goOn]]);
    this.addEvent(Ev.TAP, parts.grpImage, (touch: StageTouch) => {
      if (parts.grpBrowse.visible) parts.viewItemSelector.onTap(touch);
      else this.room!.browse(false);
    });
  }

  protected addTaps(taps: readonly [part: DisplayObject, act: () => void][]): void {
    for (const [part, act] of taps) this.addTouchEvent(part, act);
  }

  /** The arrow back was tapped. */
  protected leave(): void {
    this.closeSelf();
  }

  protected say(title: string, text: string, button?: string): void {
    App.ViewMgr.open(ViewConf.CommonTipsView, [new CommonTipsViewParam(title, text, 1, [button])]);
  }

  private search(): void {
    // The button lies beneath the one that has sent her outfit.
    if (this.isSending) return;
    const { viewItemSelector: sheet, imgSearch } = this.parts;
    const found = (search: ClothSearch) => {
      sheet.searchs = search;
      imgSearch.visible = Boolean(search.theme || search.quality?.length);
      sheet.updateUI();
    };
    App.ViewMgr.open(ViewConf.DressUpSearchTips, [sheet.searchs, true], new CallFunc(found, this));
  }

  // ---- the finished outfit

  /** The outfit can be worn in public: her cards come next, if she has any. */
  protected goOn(): void {
    if (this.isSending) return;
    if (!isDecent(this.tryOn.data)) return this.say('过关提示', '需要换好上下装或连衣裙才可进行下一步哦', '好的');
    if (!this.isComplete()) return;
    if (App.getModel('GuardHeartModel').getAllCardList().length) this.chooseCards();
    else this.submit([]);
  }

  /** An editor that asks for more says here what is missing. */
  protected isComplete(): boolean {
    return true;
  }

  /** While she chooses, the score shows what they would add. */
  private chooseCards(): void {
    const { cards: before } = this;
    const preview = (cards: readonly CarriedCard[]) => {
      this.cards = cards;
      this.showScore();
    };
    const answer = (cards?: CarriedCard[] | null) => (cards ? this.submit(cards) : preview(before));
    const params = [this.terms.theme, this.clothes, structuredClone(before), preview, this];
    App.ViewMgr.open(ViewConf.GuardHeartCarryTipsView, params, new CallFunc(answer, this));
  }

  /** One outfit at a time. When no answer comes she is told, and still wears it: the next tap sends it again. */
  private submit(cards: CarriedCard[]): void {
    if (this.isSending) return;
    this.isSending = true;
    this.send(
      this.clothes.map(id => ({ id })),
      cards,
    );
    App.Session.whenOver(() => this.onOver());
  }

  private onOver(): void {
    if (!this.isSending || !this.stage) return;
    this.isSending = false;
    this.onNoAnswer();
  }

  protected onNoAnswer(): void {
    App.TipsCtrl.popTip('保存失败，请重试');
  }

  /** The server has taken what was sent. */
  protected answered(): void {
    this.isSending = false;
  }

  /** The cards of the saved outfit, where the skin has a place for them. */
  protected showCards(carried: readonly CarriedCard[]): void {
    this.cards = carried;
    const model = App.getModel('GuardHeartModel');
    const owned = carried.map(({ cardId }) => model.getCardData(cardId)).filter(card => card !== undefined);
    const list = this.part<List>('list');
    if (!list) return;
    UxUtils.setList(list, owned);
    // Where none shows there is nothing to tap.
    list.touchEnabled = owned.length > 0;
  }

  // ---- its look

  override resetViewSize(): void {
    super.resetViewSize();
    this.room?.place();
  }

  /** Without the sheet of clothes she fills the screen. */
  protected showSheet(on: boolean): void {
    const { viewItemSelector: sheet } = this.parts;
    if (on) sheet.right = -this.width;
    Tween.get(sheet, { override: true }).to({ right: on ? 0 : -this.width }, 200);
    this.room!.fillScreen(!on);
  }

  // ---- its end

  override close(): void {
    super.close();
    this.dressUp.theme = 0;
    this.mirror?.stop();
    this.room?.stop();
    App.TimerMgr.removeAll(this);
    const { avatar } = this;
    this.avatar = null;
    if (avatar) this.letGo(avatar);
    this.parts.viewItemSelector.destroy();
    this.tryOn.clear();
  }

  /** Whoever shows her next may take the avatar over. */
  protected letGo(avatar: AvatarDBEffect): void {
    avatar.release();
  }
}

import { WeifareEvents } from '#common/events/WeifareEvents';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { eRunActionType } from '#common/widgets/BaseItemRender';
import type { CustomList } from '#common/widgets/CustomList';
import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ev, type Parts, type VerticalLayout } from '#engine';

/** Whoever has no favourite is met by the girl from the shop. */
const SHOP_GIRL = 'shopGirl';
/** The page is drawn for this height. On others the windows move apart, or together. */
const [HEIGHT, TOP, GAPS, TOP_PART] = [1280, 258, 3, 9];
/** His words hang over his head, so far above the lower edge, but below the cloths. */
const [WORDS, BELOW_CLOTHS] = [974, 252];
/** So many characters fit into a line of them. */
const LINE = 10;

export interface DailyGiftPanel extends Parts<'DailyGiftPanelSkin'> {
  list: CustomList;
}

/** A wall over the sea with three windows. In the morning, in the afternoon and in the evening a gift lies in one. */
export class DailyGiftPanel extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'DailyGiftPanelSkin';
    this.on(Ev.RESIZE, this.fit, this);
  }

  protected override initUI(): void {
    super.initUI();
    const hasBonds = GameWinManager.getIsOpen(SystemInfo.FETTER, false);
    this.labTip1.text = App._T.find(hasBonds ? 'DailyGift1' : 'DailyGift2');
    this.labTip2.visible = !AppVars.isAd;
  }

  open(): void {
    App.getModel('WeifareModel').addEventListen(WeifareEvents.WELFARE_DAILYAWARD_INFO_CHANGE, this.updataList, this);
    this.initNpc();
    this.initList();
  }

  /** What he says stays, also when the next window opens. */
  initNpc(): void {
    const favourite = Math.max(0, App.getModel('FetterModel').getFetterLikeId());
    const picture = FetterConfHelp.getManConf(favourite)?.dbName ?? SHOP_GIRL;
    this.imgNpc.source = `assets/ui/places/cast/${picture}.png`;
    this.labSay.text = inLines(WeifareConfHelp.getDailyStrConf(favourite)?.str ?? '');
  }

  initList(): void {
    this.list.updateSource(WeifareConfHelp.getDailyAwardList(), eRunActionType.EnterEff4);
  }

  updataList(): void {
    this.list.updateSource(WeifareConfHelp.getDailyAwardList(), eRunActionType.Null);
  }

  private fit(): void {
    const more = this.height - HEIGHT;
    const layout = this.list.layout as VerticalLayout;
    const [gap, top] = [Math.round(more / GAPS), TOP + Math.round(more / TOP_PART)];
    if (layout.gap !== gap) layout.gap = gap;
    this.list.top = top;
    this.grpSay.top = Math.max(BELOW_CLOTHS, this.height - WORDS);
  }
}

/** As it is said: a sentence a line, and a long one with a breath. */
function inLines(words: string): string {
  const sentences = words.split(/(?<=[。！？])/);
  return sentences.map(one => (one.length > LINE ? one.replace('，', '，\n') : one)).join('\n');
}

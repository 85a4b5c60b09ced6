import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { StringUtils } from '#core/texts/StringUtils';
import { TimeDownController } from '#core/time/TimeDownController';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Button, type Group, type Parts, type StageTouch } from '#engine';

export interface ConfirmWinParams {
  title?: string;
  /** Marked-up text, or a window to show in its place. */
  content: string | BaseUxView;
  /** One button each; "取消" and "确定" when missing. */
  btnLabels?: string[];
  /** The box closes by itself after `cdTime` milliseconds; `cdTargetText` says how long that is. */
  cdParams?: { cdTime: number; cdTargetText: string };
  /** A picture of what it is about, with a line about it. */
  packItem?: { iconSource: string; addDesc: string };
  /** Gets the number of the tapped button, from 0, when the box has closed. Closed in another way, nobody is told. */
  cbFun?: (index: number) => void;
  cbThisObj?: object;
  skinName?: string;
}

export interface ConfirmWin extends Parts<'ConfirmSkin'> {}

/** The buttons share the line, and are never wider than this. */
const [LINE, GAP, WIDEST] = [540, 20, 260];

/** Asks with as many buttons as there are answers: `ConfirmWin.show({ content: '确定退出？', cbFun })`. */
export class ConfirmWin extends BaseUxView {
  protected params!: ConfirmWinParams;
  protected btns: Button[] = [];
  private embedded: BaseUxView | null = null;
  private countdown: TimeDownController | null = null;

  constructor(layer: Group, params?: ConfirmWinParams, skinName = 'ConfirmSkin') {
    super(layer);
    this.skinName = params?.skinName || skinName;
  }

  static show(params: ConfirmWinParams): void {
    App.ViewMgr.open(App.ViewConf.ConfirmWin, [params]);
  }

  override open(params: ConfirmWinParams): void {
    super.open();
    this.params = params;
    params.title ||= App._T.find('HINT_TITLE');
    params.btnLabels ??= [App._T.find('CANCEL'), App._T.find('CONFIRM')];
    this.title = params.title;
    this.showContent(params.content);
    this.countDown(params.cdParams);
    this.makeButtons(params.btnLabels);
    this.currentState = params.packItem ? 'pack' : '';
    this.packIcon.source = params.packItem?.iconSource ?? '';
    this.labAddDesc.text = params.packItem?.addDesc ?? '';
  }

  private showContent(content: string | BaseUxView): void {
    const isText = typeof content === 'string';
    this.embedded?.removeFromParent();
    this.embedded = isText ? null : content;
    this.labContent.visible = isText;
    if (isText) this.labContent.textFlow = StringUtils.parseHtmlText(content);
    else this.grpShowAction.addChildAt(content, 1);
  }

  private countDown({ cdTime, cdTargetText }: { cdTime: number; cdTargetText?: string } = { cdTime: 0 }): void {
    this.countdown?.stop();
    this.labCd.visible = cdTime > 0;
    if (!(cdTime > 0)) return;
    this.countdown ??= new TimeDownController(this.labCd);
    this.countdown.isHtml = true;
    this.countdown.needFill = false;
    this.countdown.setTargetText(cdTargetText ?? '');
    this.countdown.start(cdTime, null, this.closeSelf, this);
  }

  private makeButtons(labels: readonly string[]): void {
    this.btnGroup.removeChildren();
    const width = Math.min(WIDEST, (LINE + GAP) / labels.length - GAP);
    this.btns = labels.map((label, i) => {
      const button = new Button();
      button.skinName = i === 0 && labels.length > 1 ? 'ComBtn3Skin' : 'ComBtn2Skin';
      button.label = label;
      button.width = width;
      this.addTouchEvent(button, this.onBtnClick);
      return this.btnGroup.addChild(button);
    });
  }

  protected onBtnClick({ currentTarget }: StageTouch): void {
    const index = this.btns.indexOf(currentTarget as Button);
    this.closeSelf();
    this.doCallBack(index);
  }

  protected doCallBack(index: number): void {
    this.params.cbFun?.call(this.params.cbThisObj, index);
  }
}

/** The same, to ask before a purchase. */
export class ConfirmBuyWin extends ConfirmWin {
  constructor(layer: Group, params?: ConfirmWinParams) {
    super(layer, params, 'ConfirmBuySkin');
  }

  static override show(params: ConfirmWinParams): void {
    params.btnLabels ??= [App._T.find('CANCEL'), App._T.find('BUY')];
    App.ViewMgr.open(App.ViewConf.ConfirmBuyWin, [params]);
  }
}

registerClasses({ ConfirmWin, ConfirmBuyWin });

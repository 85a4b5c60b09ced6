import { App } from '#core/App';
import type { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts, type StageTouch } from '#engine';
import { CommonTipsViewParam } from './CommonTipsViewParam.ts';

export interface CommonTipsView extends Parts<'CommonTipsViewSkin'> {}

/**
 * The message box: a text and up to two buttons. It answers through the callbacks of its parameter, which run before
 * it closes:
 *
 *   App.ViewMgr.open(App.ViewConf.CommonTipsView, [new CommonTipsViewParam('', '删除这封邮件？', 2, [], cbOk)]);
 */
export class CommonTipsView extends BaseUxView {
  protected callFunc1: CallFunc | null = null;
  protected callFunc2: CallFunc | null = null;
  protected btnCount = 0;
  private param: Partial<CommonTipsViewParam> | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'CommonTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this, this.onClickItem);
  }

  override open(param: Partial<CommonTipsViewParam>): void {
    super.open();
    const { title, content, btnCount, btnLabels, cbOk, cbCancel } = param;
    const labels = new CommonTipsViewParam('', '', 0, btnLabels).btnLabels;
    this.param = param;
    this.title = title || App._T.find('TITLE1');
    this.eTips.text = content ?? '';
    this.callFunc1 = cbOk ?? null;
    this.callFunc2 = cbCancel ?? null;
    this.btnCount = btnCount ?? 2;
    this.eOneBtn.label = this.eThreeBtn.label = labels[0]!;
    this.eTwoBtn.label = labels[1]!;
    this.eThreeBtn.visible = this.btnCount === 1;
    this.eOneBtn.visible = this.eTwoBtn.visible = this.btnCount === 2;
  }

  /** The close button answers too, so only a backdrop is left for the base's way. */
  protected override behindAddToStage(): void {
    const backdrop = this.part('touchBg');
    if (backdrop) this.addEvent(Ev.TAP, backdrop, this.closeSelf);
  }

  protected onClickItem({ target }: StageTouch): void {
    const { eOneBtn, eTwoBtn, eThreeBtn, btnClose, btnCount } = this;
    if (target === eOneBtn || target === eThreeBtn) this.answer(this.callFunc1);
    else if (target === eTwoBtn || target === btnClose) {
      this.answer(btnCount === 2 ? this.callFunc2 : btnCount === 1 ? this.callFunc1 : null);
    }
  }

  private answer(callback: CallFunc | null): void {
    const { param } = this;
    callback?.exe();
    // The answer may have asked the next question, in this same window.
    if (this.param === param) this.closeSelf();
  }
}

/** Tells, above everything, that the connection is lost. */
export class NetConnectTipsView extends CommonTipsView {}

registerClasses({ CommonTipsView, NetConnectTipsView });

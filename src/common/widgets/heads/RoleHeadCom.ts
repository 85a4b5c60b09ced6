import { table } from '#config/ConfigUtil';
import { HeadFrameConfHelp } from '#config/helpers/HeadFrameConfHelp';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { ObjectPool } from '#core/ObjectPool';
import { RES_DIR_HEAD_FRAME } from '#core/res/directories';
import { addButtonClickSound, addButtonShader } from '#core/utils/touch';
import { type Parts, Shape, Texture } from '#engine';
import { BaseItemRender } from '../BaseItemRender.ts';
import { HeadImageLoader } from './HeadImageLoader.ts';

export interface RoleHead {
  actorId?: number;
  /** The picture's version, or the picture itself. */
  head?: number | Texture;
  /** A `HeadFrameConf` id. */
  headFrame?: number;
}

const PLACEHOLDER = 'roleIcon_0_png';
const RADIUS = 100;
/** The cards that lend frames. */
const CARDS = [null, { days: 'weekCardDays', lock: '周卡激活' }, { days: 'monthCardDays', lock: '月卡激活' }] as const;

export interface RoleHeadCom extends Parts<'RoleHeadSkin'> {}

/** A player's picture in its frame. */
export class RoleHeadCom extends BaseItemRender<RoleHead> {
  /** The picture that is on its way. */
  private waiting: CallFunc | null = null;

  constructor() {
    super();
    this.skinName = 'RoleHeadSkin';
    this.touchChildren = false;
    const disc = new Shape().circle(RADIUS, RADIUS, RADIUS);
    disc.includeInLayout = false;
    this.grpImg.addChild(disc);
    this.imgHead.mask = disc;
    this.labLock.visible = false;
    addButtonShader(this);
    addButtonClickSound(this);
  }

  protected override dataChanged(): void {
    const { actorId, head, headFrame } = this._data ?? {};
    this.withdraw();
    this.imgHead.source = head instanceof Texture ? head : PLACEHOLDER;
    this.showFrame(headFrame ?? 0);
    this.showLock(headFrame ?? 0);
    if (!actorId || head instanceof Texture) return;
    this.waiting = ObjectPool.pop(CallFunc, this.arrived, this);
    HeadImageLoader.getInstance().startLoad(actorId, head ?? 0, this.waiting);
  }

  /** Another frame around the same picture. */
  updateHeadFrame(id: number): void {
    if (this._data) this._data.headFrame = id;
    this.showFrame(id);
  }

  private arrived(picture: Texture): void {
    this.waiting = null;
    this.imgHead.source = picture;
  }

  /** A reused row shows somebody else by now. */
  private withdraw(): void {
    this.waiting?.free();
    this.waiting = null;
  }

  private showFrame(id: number): void {
    const icon = HeadFrameConfHelp.getConf(id)?.icon;
    this.imgHeadFrame.source = icon ? `${RES_DIR_HEAD_FRAME}${icon}.png` : '';
  }

  private showLock(id: number): void {
    const card = CARDS[table('HeadConf')?.[id]?.privilegeCard ?? 0];
    const days = card && (App.getModel('WeifareModel').getPrivilegeCardInfo()?.[card.days] ?? 0);
    this.labLock.visible = days !== null && days !== undefined && !(days > 0);
    if (card) this.labLock.text = card.lock;
  }

  override destroy(): void {
    this.withdraw();
    super.destroy();
  }
}

registerClasses({ RoleHeadCom });

import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { ClothesMakeConfHelp } from '#config/helpers/ClothesMakeConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import type { Award } from '#config/rows/award';
import type { ClosetConf } from '#config/rows/closet';
import { getDBEffectData } from '#core/utils/dressing';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ease, type Parts, Shape, Tween } from '#engine';

/** The pearls, by quality. */
const GLOWS: Record<number, string> = { 1: 'qiyuan_7', 2: 'qiyuan_6', 3: 'qiyuan_5', 4: 'qiyuan_4', 5: 'qiyuan_3' };
const GROUND = 'qiyuan_2';
const BURST = 'qiyuan_9';
/** Of all these skeletons: what goes on, and what happens once. */
const [LASTING, ONCE] = ['qiyuan_1', 'qiyuan_2'];
/** It shows one of five, by quality. */
const SHELL = 'shell';
const RADIUS = 70;
const [COMES, APPEARS] = [180, 200];

export interface NewWishPopo extends Parts<'NewWishPopoSkin'> {}

/** A bubble with something that was wished for. */
export class NewWishPopo extends BaseUxComponent {
  bOpened = false;
  readonly star: number;
  private readonly row: ClosetConf | undefined;
  private glow: CommonDBEffect | null = null;

  constructor(
    private readonly index: number,
    private readonly prize: Award,
    private readonly opened: (index: number) => void,
  ) {
    super();
    this.skinName = 'NewWishPopoSkin';
    this.row = ClosetConfHelp.getClosetConf(prize.id);
    this.star = this.row?.quality ?? 0;
    this.grpItem.visible = this.imgState.visible = this.grpUse.visible = false;
    // Round the icon, which lies above the middle: long things keep their upper ends.
    const disc = new Shape().circle(this.width / 2, this.height / 2 + this.imgIcon.verticalCenter, RADIUS);
    disc.includeInLayout = false;
    this.grpItem.addChild(disc);
    this.imgIcon.mask = disc;
    // Its place in the skeleton is that of its middle.
    this.anchorX = this.width / 2;
    this.anchorY = this.height / 2;
  }

  get itemId(): number {
    return this.prize.id;
  }

  /** It has risen: the pearl tells how rare its piece is. */
  showStarState(): void {
    const name = GLOWS[this.star];
    if (name) this.glow = this.play(name, LASTING, 0);
    const { grpBody } = this;
    grpBody.scaleX = grpBody.scaleY = 0.3;
    Tween.get(grpBody, { override: true }).to({ scaleX: 1, scaleY: 1 }, COMES, Ease.backOut);
  }

  /** Of what she has already it says what another one is good for. */
  setNew(isNew: boolean): void {
    this.imgState.visible = isNew;
    const isMaterial = ClothesMakeConfHelp.getStuffClosetList(this.itemId).length > 0;
    this.grpUse.visible = !isNew && (isMaterial || Boolean(this.row?.decomposable));
    this.labUse.text = isMaterial ? '可做材料' : '可分解';
  }

  /** It bursts, and shows what it held. */
  showBoomEffect(): void {
    this.bOpened = true;
    this.glow?.release();
    this.imgBack.visible = this.imgFront.visible = false;
    const ground = this.play(GROUND, ONCE, 1, () => ground.play(LASTING, 0, undefined, false, false));
    const burst = this.play(BURST, ONCE, 1, () => burst.release());
    const { grpItem, prize, row, star } = this;
    this.imgIcon.source = ItemConfHelp.getItemIcon(row, prize.type);
    this.labName.text = row?.name ?? '';
    this.starCom.show(star);
    grpItem.visible = true;
    grpItem.alpha = 0;
    Tween.get(grpItem, { override: true })
      .to({ alpha: 1 }, APPEARS)
      .call(() => this.opened(this.index));
  }

  private play(name: string, animation: string, loops: number, ended?: () => void): CommonDBEffect {
    // Its rounds go on to be counted: only the first one matters.
    let isOver = false;
    const once = () => {
      if (!isOver) ended?.();
      isOver = true;
    };
    const data = getDBEffectData(name, once, this, true, loops);
    const choose = (effect: CommonDBEffect) => {
      const shell = effect.dbAni?.getArmature().getSlot(SHELL);
      if (shell) shell.displayIndex = this.star - 1;
    };
    Object.assign(data, { autoPlayEffect: animation, loadCompleteCallFunc: choose, funcObj: this });
    return this.grpContent.addChild(new CommonDBEffect(data));
  }
}

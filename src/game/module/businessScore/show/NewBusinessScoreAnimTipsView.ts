import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import { shopPicture } from '#config/shops/shopPicture';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { formatLang } from '#core/texts/StringUtils';
import { CommonUtils } from '#core/utils/CommonUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { DisplayObject, Group, Parts } from '#engine';
import type { Process } from '#proto/gen/business';
import { ScoreTry } from './ScoreTry.ts';

const GROUND = 'jingying_1';
const BAR = 'jingying_2';
const SHOP = 'jingying_3';
const VERDICT = 'jingying_4';
const COMMENTS = 'jingying_5';
const PAPER = 'jingying_6';
const PRODUCTS = 'jingying_7';
/** Back to front. */
const LAYERS = [GROUND, SHOP, BAR, VERDICT, COMMENTS, PAPER, PRODUCTS];
/** At the head of the bar. */
const SPARK = 'jingying_2_1';

/** What `PRODUCTS` plays, by how many products it has slots for. */
const SHELVES = [
  { action: 'jingying_1', slots: [4, 6, 7, 8, 9, 12, 13, 14, 15, 16] },
  { action: 'jingying_2', slots: [1, 2, 3, 5, 6, 7, 8, 9, 12, 14, 15, 16, 17, 19, 20, 21] },
  { action: 'jingying_3', slots: Array.from({ length: 21 }, (_, i) => i + 1) },
];

const LEAD_IN = 4730;
const STEPS = 50;
const STEP_TIME = 10;
/** Nobody is kept longer by an effect that doesn't come. */
const PATIENCE = 8000;
/** The pavement that a shop's picture shows below its door. */
const PAVEMENT = 44;

export interface NewBusinessScoreAnimTipsView extends Parts<'NewBusinessScoreAnimTipsViewSkin'> {}

/** The public judges a shop. What the stage brings is asked for when the window closes. */
export class NewBusinessScoreAnimTipsView extends BaseUxView {
  private attempt!: ScoreTry;
  private readonly effects = new Map<string, CommonDBEffect>();
  private missing = LAYERS.length + 1;
  private isPlaying = false;
  private canLeave = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'NewBusinessScoreAnimTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.btnBack.visible = App.GmMgr.isOpen || App.DeviceUtils.isLocation;
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.addTouchEvent(this, () => this.canLeave && this.closeSelf());
  }

  override open(process: Process): void {
    super.open();
    this.attempt = new ScoreTry(process);
    const { name, stage, target } = this.attempt;
    this.labStage.text = formatLang('{0} · 第 {1} 关', name, stage);
    this.labGoal.text = formatLang('目标 {0}', target);
    for (const layer of LAYERS) this.grpEff.addChild(this.load(layer, layer === VERDICT ? this.onVerdict : null));
    this.load(SPARK, this.onSparkLit);
    App.TimerMgr.doTimer(PATIENCE, 1, this.letGo, this);
  }

  override close(): void {
    App.TimerMgr.removeAll(this);
    for (const effect of this.effects.values()) effect.release();
    if (this.isPlaying) this.attempt.claim();
    super.close();
  }

  private load(name: string, onRound: (() => void) | null): CommonDBEffect {
    const info = CommonUtils.getDBEffectData(name, onRound, this);
    const effect = new CommonDBEffect({ ...info, loadCompleteCallFunc: this.onLoaded, funcObj: this });
    this.effects.set(name, effect);
    return effect;
  }

  private onLoaded(): void {
    if (--this.missing) return;
    App.TimerMgr.remove(this.letGo, this);
    this.isPlaying = true;
    this.canLeave = this.grpTouchClose.visible = false;
    this.grpShow.visible = true;
    this.play();
    App.TimerMgr.doTimer(LEAD_IN, 1, this.countUp, this);
  }

  // ---- the show

  private play(): void {
    const { shop, isPassed } = this.attempt;
    const outcome = isPassed ? 'jingying_2' : 'jingying_2_sb';
    this.fill(GROUND, ['BG'], [`assets/icon/businessScore/businessScoreBg_${shop.businessId}.jpg`]);
    this.fill(SHOP, ['ui'], [shopPicture(shop).source], this.placeShop);
    for (const name of [GROUND, COMMENTS, PAPER]) this.effect(name).play('jingying_2', 1);
    for (const name of [SHOP, VERDICT]) this.effect(name).play(outcome, 1);
    this.effect(COMMENTS).scaleX = this.effect(COMMENTS).scaleY = 2;
    this.effect(BAR).visible = false;
    this.effect(BAR).gotoAndStopByFrame('jingying_2', 0);
    this.showProducts();
  }

  private effect(name: string): CommonDBEffect {
    return this.effects.get(name)!;
  }

  private fill(name: string, slots: string[], pictures: string[], then: (() => void) | null = null): void {
    CommonUtils.slotInsertPic(this.effect(name), slots, pictures, then && new CallFunc(then, this));
  }

  private slot(effect: string, name: string): { display: DisplayObject | null } {
    return this.effect(effect).dbAni!.getArmature().getSlot(name)!;
  }

  /** On its feet, and as large as its look is. */
  private placeShop(): void {
    const slot = this.slot(SHOP, 'ui');
    const house = slot.display!;
    const [x, y] = shopPicture(this.attempt.shop).scaleXY;
    house.width *= x;
    house.height *= y;
    house.anchorX = house.width / 2;
    house.anchorY = house.height - PAVEMENT * y;
    slot.display = house;
  }

  /** What finds no slot any more stays in the shop. */
  private showProducts(): void {
    const pictures = this.attempt.productPictures;
    const { action, slots } = SHELVES.find(({ slots }) => slots.length >= pictures.length) ?? SHELVES.at(-1)!;
    const names = slots.map(number => String(number).padStart(2, '0'));
    this.fill(PRODUCTS, names, pictures.slice(0, slots.length));
    this.effect(PRODUCTS).play(action, 1);
    for (const number of slots.slice(pictures.length)) this.slot(PRODUCTS, `ui-glow_${number}`).display = null;
  }

  private countUp(): void {
    this.slot(BAR, 'jdt_2').display = this.effect(SPARK);
    this.effect(SPARK).play('jingying_2', 1);
    this.effect(BAR).visible = this.drums.visible = true;
    let step = 0;
    App.TimerMgr.doTimer(STEP_TIME, STEPS, () => this.showStep(++step / STEPS), this);
  }

  private showStep(part: number): void {
    const { score, percent } = this.attempt;
    this.effect(BAR).gotoAndStopByFrame('jingying_2', Math.ceil(percent * part));
    this.drums.show(Math.floor(score * part), part < 1);
  }

  private onSparkLit(): void {
    if (this.effect(SPARK).dbAni!.getPlayName() === 'jingying_2') this.effect(SPARK).play('jingying_1', 0);
  }

  /** Runs again at the end of each further round. */
  private onVerdict(): void {
    if (this.canLeave) return;
    this.effect(VERDICT).play(this.attempt.isPassed ? 'jingying_1' : 'jingying_1_sb', 0);
    this.letGo();
  }

  private letGo(): void {
    this.canLeave = this.grpTouchClose.visible = true;
  }
}

import { ViewConf } from '#common/ViewConf';
import { GiftGameAwardConfHelp } from '#config/helpers/GiftGameAwardConfHelp';
import { bombsOn } from '#config/rules/giftGame';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { lock, unlock } from '#core/utils/touch';
import { Ease, Ev, type Image, Tween } from '#engine';
import { ProtoMap } from '#proto/ProtoMap';
import { BIG_REWARD_SCRIPT_ID, GiftOpenLinesMgr } from '../GiftOpenLinesMgr.ts';
import type { GiftOpenMiniGame } from '../GiftOpenMiniGame.ts';
import { BOMB } from '../GiftOpenMiniGameModel.ts';
import { explode, stopClip } from '../giftClips.ts';
import { Bag } from './Bag.ts';
import { BonusStep } from './BonusStep.ts';
import { flyingCopy, landAll } from './flights.ts';
import type { GiftOpenMiniGameBox } from './GiftOpenMiniGameBox.ts';
import { Progress } from './Progress.ts';
import { Speech } from './Speech.ts';

/** From a gift to the next floor, and to what the others held. */
const [REST, REVEAL] = [1000, 500];
/** A floor goes, and the next one comes. */
const [LEAVES, COMES] = [300, 200];
/** Where the floor's sign hangs, from the middle of the screen. */
const FLOOR_SIGN = -46;
const BOMB_FLIGHT = 800;
const GREAT_BOX = 1;

/** Floor after floor, until she leaves or a bomb ends it. */
export class Run {
  readonly bag: Bag;
  /** How many boxes she has opened here. */
  finds = 0;

  private readonly boxes: readonly GiftOpenMiniGameBox[];
  private readonly speech: Speech;
  private readonly progress: Progress;
  private readonly bonus: BonusStep;
  private level = 0;
  /** The script that is loaded. */
  private script = 0;
  /** A box is being opened. */
  private isBusy = false;
  /** Its gift is being shown. */
  private isOpening = false;
  private bombIndex = -1;

  constructor(private readonly view: GiftOpenMiniGame) {
    this.boxes = [view.bcGiftItem_0, view.bcGiftItem_1, view.bcGiftItem_2, view.bcGiftItem_3];
    this.bag = new Bag(view);
    this.speech = new Speech(this.boxes, view);
    this.progress = new Progress(view);
    this.bonus = new BonusStep(view);
    this.boxes.forEach((box, i) => {
      box.setIndex(i);
      view.addTouchEvent(box.btnGift, () => this.pick(box));
    });
    view.bcBigReward.reset();
    view.addTouchEvent(view.bcBigReward, () => App.ViewMgr.open(ViewConf.GiftOpenBigGiftView));
    view.addTouchEvent(view.btnLeave, () => this.askToLeave());
    view.addEvent(Ev.TAP, view.grpBonus, () => this.bonus.tap());
    view.addEvent(Ev.TAP, view.grpLesson, () => this.learnt());
    GiftOpenLinesMgr.getInstance().loadCfg(BIG_REWARD_SCRIPT_ID);
  }

  private get model() {
    return App.getModel('GiftOpenMiniGameModel');
  }

  // ---- a floor

  /** Sets the stage up for the floor in play, as it stands. */
  prepare(): void {
    const { view, model } = this;
    this.stop();
    const info = model.gameInfo!;
    // A window that was closed has forgotten the floor in play.
    if (info.level === model.hasDoneLv) model.clientGoNextLv();
    this.level = info.level;
    view.labFloor.text = `第${this.level}关`;
    view.grpFloor.alpha = 0;
    view.grpBoxes.alpha = info.bombPos.length ? 1 : 0;
    this.bombIndex = info.bombPos.at(-1) ?? -1;
    for (const box of this.boxes) {
      box.reset();
      if (info.bombPos.includes(box.index)) box.setBomb();
    }
    this.showTip();
    this.progress.draw(this.level, this.level - 1, true);
    this.bag.toTop();
    this.bag.show(true);
    this.letLeave(true);
  }

  /** The floor begins; unless the stage is ready for it, that is set up first. */
  begin(isReady = false): void {
    if (!isReady) this.prepare();
    this.bag.toTop();
    this.enterFloor(this.level);
    if (this.model.gameInfo?.bombFlag) this.answerBomb();
  }

  private enterFloor(level: number, isNext = false): void {
    const { view } = this;
    this.isOpening = false;
    this.level = level;
    this.loadScript(level);
    lock();
    const { grpFloor, grpBoxes } = view;
    const arrive = () => {
      view.labFloor.text = `第${level}关`;
      grpFloor.horizontalCenter = FLOOR_SIGN + (isNext ? 120 : 0);
      Tween.get(grpFloor, { override: true }).to({ horizontalCenter: FLOOR_SIGN, alpha: 1 }, COMES);
      if (this.model.bNeedTeaching() && !this.model.gameInfo?.bombPos.length) this.teach();
      else this.bringBoxes();
    };
    if (!isNext) return arrive();
    Tween.get(grpBoxes, { override: true }).to({ alpha: 0 }, LEAVES);
    Tween.get(grpFloor, { override: true })
      .to({ horizontalCenter: FLOOR_SIGN - 220, alpha: 0 }, LEAVES)
      .call(() => {
        for (const box of this.boxes) box.reset();
        this.showTip();
        this.progress.draw(level);
        arrive();
      });
  }

  /** The script of the floor before goes when the new one is there. */
  private loadScript(level: number): void {
    const before = this.script;
    this.script = level;
    const lines = GiftOpenLinesMgr.getInstance();
    lines.loadCfg(level, () => {
      if (before && before !== this.script) lines.freeConf(before);
    });
  }

  private showTip(): void {
    const bombs = this.bombs;
    const tip = bombs ? `四个盒子里有${bombs}个是炸弹，选中礼物就全没了` : '这一关没有炸弹，放心拆';
    this.view.labTip.text = tip;
    this.view.imgTip.source = 'assets/ui/commom/white_tips_bg.png';
  }

  private get bombs(): number {
    return bombsOn(this.level, GiftGameAwardConfHelp.getGiftGameMiscConf());
  }

  // ---- the first bombs are explained

  private teach(): void {
    const { view } = this;
    unlock();
    const bombs = this.bombs;
    view.labLesson.text = `本关开始，四个盒子中有${bombs}个是炸弹，\n选中炸弹则礼物全清空（每局可重选1次），\n也可在任何一关退出，拿走所有奖励`;
    view.grpLesson.visible = true;
    view.grpLesson.alpha = 0;
    Tween.get(view.grpLesson, { override: true }).to({ alpha: 1 }, COMES);
    const { y } = view.imgHand;
    Tween.get(view.imgHand, { override: true, loop: true })
      .to({ y: y + 14 }, 400, Ease.sineInOut)
      .to({ y }, 400, Ease.sineInOut);
  }

  private learnt(): void {
    this.endLesson();
    lock();
    this.bringBoxes();
  }

  private endLesson(): void {
    const { grpLesson, imgHand } = this.view;
    grpLesson.visible = false;
    Tween.removeTweens(grpLesson);
    Tween.removeTweens(imgHand);
  }

  /** The sellers begin when the last box has come, whichever that is. */
  private bringBoxes(): void {
    const { view } = this;
    Tween.removeTweens(view.grpBoxes);
    view.grpBoxes.alpha = 1;
    let coming = this.boxes.length;
    const arrived = () => {
      coming--;
      if (coming) return;
      unlock();
      this.speech.shuffle();
      this.later(200, () => this.letSpeak());
    };
    for (const box of this.boxes) box.growEff(arrived);
  }

  private letSpeak(): void {
    if (!this.isBusy && !this.isOpening) this.speech.start(this.level);
  }

  // ---- she opens a box

  private pick(box: GiftOpenMiniGameBox): void {
    if (this.isBusy || this.isOpening || box.isOpen) return;
    this.isBusy = true;
    box.openBoxEff();
    App.getCtrl('GiftOpenMiniGameCtrl').CGetGift(box.index);
  }

  /** What it held. */
  found(index: number, awardId: number): void {
    this.finds++;
    const box = this.boxes[index];
    if (!box) return;
    this.isBusy = true;
    this.letLeave(false);
    if (awardId === BOMB) {
      this.speech.stop();
      this.bombIndex = index;
      box.openGift(awardId, picture => this.showBomb(picture));
    } else box.openGift(awardId, picture => this.takeGift(picture, awardId));
  }

  private takeGift(picture: Image, awardId: number): void {
    this.speech.stop();
    this.isOpening = true;
    this.isBusy = false;
    const award = GiftGameAwardConfHelp.getGiftGameAwardConf(awardId);
    if (award) {
      this.bag.take(flyingCopy(this.view.grpFly, picture), award, () => {
        this.bag.show(false, true);
        this.progress.draw(this.level, this.level, true);
      });
    }
    this.later(REVEAL, () => this.showOthers());
    this.later(REST, () => this.endFloor());
  }

  /** What she could have had. Nobody knows; so it is made up. */
  private showOthers(): void {
    const closed = App.ArrayUtils.shuffle(this.boxes.filter(box => !box.isOpen));
    const bombs = this.bombs - this.boxes.filter(box => box.isBomb).length;
    const gifts = GiftGameAwardConfHelp.getGiftByLv(this.level) ?? [];
    closed.forEach((box, i) => {
      box.openGift(i < bombs ? BOMB : gifts[Math.floor(Math.random() * gifts.length)]!);
    });
  }

  private endFloor(): void {
    const bonus = GiftGameAwardConfHelp.getGiftGameBonusConfs()[this.level];
    if (!bonus || this.model.hasDoneLv !== this.level) return this.goOn();
    Tween.get(this.view.grpBoxes, { override: true })
      .to({ alpha: 0 }, 500)
      .call(() => this.bonus.start(bonus.award, () => this.goOn()));
  }

  private goOn(): void {
    const { model } = this;
    this.letLeave(true);
    if (model.bTongGuan) {
      App.ViewMgr.open(ViewConf.GiftMiniGameExit, ['tongGuan']);
      return;
    }
    model.clientGoNextLv();
    this.enterFloor(model.gameInfo!.level, true);
  }

  // ---- a bomb

  private showBomb(picture: Image): void {
    const { grpFly, mcShow } = this.view;
    const bomb = flyingCopy(grpFly, picture);
    Tween.get(bomb)
      .to({ x: grpFly.width / 2, y: grpFly.height / 2, scaleX: 1.6, scaleY: 1.6 }, BOMB_FLIGHT, Ease.quadInOut)
      .call(() => {
        landAll(grpFly);
        if (this.model.gameInfo?.noRetry) explode(mcShow, () => this.answerBomb());
        else this.answerBomb();
      });
  }

  /** She may choose again, once; else it is over. */
  private answerBomb(): void {
    const info = this.model.gameInfo;
    if (!info?.bombFlag) return this.resume();
    this.isBusy = true;
    if (info.noRetry) return App.getCtrl('GiftOpenMiniGameCtrl').CExit();
    if (!App.ViewMgr.isShow('GiftMiniGameAd')) {
      App.ViewMgr.open(ViewConf.GiftMiniGameAd, [this.bombIndex], new CallFunc(resumeRun, App));
    }
  }

  /** The question is answered. */
  resume(): void {
    // It has gone off.
    if (App.Session.isWaitingFor(ProtoMap.giftGameCExit)) return;
    // A coupon may be on its way: until the bomb is forgiven the boxes stay shut.
    App.Session.whenOver(() => {
      if (!this.level) return;
      this.letLeave(true);
      this.isOpening = this.isBusy = false;
      this.speech.start(this.level);
    });
  }

  // ---- she leaves

  private askToLeave(): void {
    if (this.isBusy) return;
    App.ViewMgr.open(ViewConf.GiftMiniGameExit, ['outBySelf']);
    this.view.bcBigReward.say(BIG_REWARD_SCRIPT_ID, GREAT_BOX);
  }

  private letLeave(may: boolean): void {
    this.view.btnLeave.touchEnabled = may;
  }

  /** Nothing goes on, and nothing is in the sack. */
  end(): void {
    this.stop();
    this.bag.clear();
    const lines = GiftOpenLinesMgr.getInstance();
    if (this.script) lines.freeConf(this.script);
    this.script = this.level = 0;
    this.bombIndex = -1;
  }

  /** The window closes. */
  close(): void {
    this.end();
    GiftOpenLinesMgr.getInstance().freeConf(BIG_REWARD_SCRIPT_ID);
  }

  private stop(): void {
    App.TimerMgr.removeAll(this);
    this.speech.stop();
    this.bonus.stop();
    this.endLesson();
    for (const player of [this.view.mcShow, ...this.boxes.map(box => box.mcEff)]) stopClip(player);
    landAll(this.view.grpFly);
    for (const part of [this.view.grpFloor, this.view.grpBoxes]) Tween.removeTweens(part);
    this.isBusy = this.isOpening = false;
    unlock();
  }

  private later(ms: number, action: () => void): void {
    App.TimerMgr.doTimer(ms, 1, action, this);
  }
}

/** The screen that asked may have been closed meanwhile, and another one be open. */
function resumeRun(): void {
  App.ViewMgr.getView<GiftOpenMiniGame>('GiftOpenMiniGame')?.resume();
}

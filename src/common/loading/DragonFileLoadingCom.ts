import { shownAvatars } from '#avatar/shownAvatars';
import { App } from '#core/App';
import { Component, clock, type Parts, stage, Tween } from '#engine';
import { ArcProgressBar } from './ArcProgressBar.ts';
import type { ILoadingCom } from './EasyLoading.ts';

export interface DragonFileLoadingCom extends Parts<'DragonFileLoadingSkin'> {}

/** Milliseconds of a way from one part to the next, and between two steps in which the bar creeps on meanwhile. */
const MOVE = 500;
const CREEP = 500;

const SIZE = 112;
/** From the ground between her feet: the middle of where she will stand, and beside her face once she does. */
const HEART = { x: 0, y: -400 };
const ASIDE = { x: 190, y: -640 };

/** How much of the clothes has come, as a ring that turns where she will stand. */
export class DragonFileLoadingCom extends Component implements ILoadingCom {
  private readonly bar = new ArcProgressBar();
  /** The last share of parts that was seen. */
  private realNum = 0;
  private preTick = 0;

  constructor() {
    super();
    this.skinName = 'DragonFileLoadingSkin';
    this.touchEnabled = this.touchChildren = false;
    this.visible = false;
    this.bar.initProgressBar(this.imgProgress);
  }

  show(): void {
    Tween.removeTweens(this.bar);
    this.visible = true;
    this.stand();
    this.preTick = clock.now;
    this.put(0);
  }

  update(): boolean {
    const [done, next] = App.AvatarPartLoading.getLoadingProgress();
    if (done === next) return true;
    this.stand();
    if (done !== this.realNum) {
      this.realNum = done;
      this.preTick = clock.now + MOVE;
      this.move(done * 100);
    } else if (clock.now - this.preTick >= CREEP && next - this.bar.value / 100 > 0.01) {
      this.preTick = clock.now;
      this.put(this.bar.value + 1);
    }
    return false;
  }

  /** It fills up before it goes, and stays on the stage, unseen. */
  hide(): void {
    this.realNum = this.preTick = 0;
    if (this.bar.value < 100) this.move(100).wait(200).call(this.vanish, this);
    else this.vanish();
  }

  /** Scenes move, and so does she. */
  private stand(): void {
    const her = [...shownAvatars(stage)].find(avatar => avatar.bStartFrame && !avatar.bDressCompleted);
    const place = her?.dbAni?.visible ? ASIDE : HEART;
    const { x, y } = her?.localToStage(place.x, place.y) ?? { x: stage.width / 2, y: stage.height / 2 };
    this.x = x - SIZE / 2;
    this.y = Math.max(y, SIZE) - SIZE / 2;
  }

  private vanish(): void {
    this.visible = false;
  }

  private move(value: number): Tween<ArcProgressBar> {
    Tween.removeTweens(this.bar);
    return Tween.get(this.bar, { onChange: this.tell, onChangeObj: this }).to({ value }, MOVE);
  }

  private put(value: number): void {
    this.bar.value = value;
    this.tell();
  }

  private tell(): void {
    this.bLabProgress.text = `${Math.floor(this.bar.value)}%`;
  }
}

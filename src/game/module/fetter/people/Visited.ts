import { BaseUIEntity } from '#avatar/entities/BaseUIEntity';
import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import { eDragonType } from '#avatar/entities/DBEffectData';
import type { BondLine, ManConf } from '#config/rows/fetter';
import { CLOSE_UP } from '#config/rules/bonds';
import { type DisplayObject, type EngineEvent, type Group, type Label, type StageTouch, Tween } from '#engine';

const IDLE = 'idle';
const SAYS = '_say';
const READING = 2000;
const FADE = 100;

/** What a man stands in and speaks with; he hangs from a point above his head. */
export interface Stage {
  grpPosition: Group;
  grpChat: Group;
  labChat: Label;
}
/** From the upper edge of the screen. */
export const hangingAt = (top: number, { dbHeight }: ManConf, scale = 1) => top + scale * dbHeight;

/** The man who stands before the player: he breathes, feels a touch, and says something now and then. */
export class Visited {
  private body: CommonDBEffect | null = null;
  private dbName = '';
  private plays = IDLE;

  constructor(
    private readonly stage: Stage,
    private readonly onTouch: (touch: StageTouch) => void = () => {},
  ) {
    stage.grpChat.visible = false;
  }

  /** Somebody else comes, or he himself. Once he is there, he may say something that stays. */
  show({ dbName, flip }: ManConf, greeting?: BondLine): void {
    if (dbName === this.dbName) return;
    this.leave();
    this.dbName = dbName;
    const info = { dbName, dbType: eDragonType.NPC, autoClean: false, autoPlayEffect: IDLE, defaultIdle: IDLE };
    const body = new CommonDBEffect({
      ...info,
      isFlip: flip !== 0,
      bCanClick: true,
      loadCompleteCallFunc: () => {
        Tween.get<DisplayObject>(body).to({ alpha: 1 }, 2 * FADE);
        if (greeting) this.greet(greeting);
      },
      funcObj: this,
    });
    this.body = body;
    Object.assign(body, { scaleX: CLOSE_UP, scaleY: CLOSE_UP, alpha: 0 });
    body.on(BaseUIEntity.CLICK_ENTITY, ({ data }: EngineEvent) => this.onTouch(data as StageTouch));
    this.stage.grpPosition.addChild(body);
  }

  /** He neither speaks nor makes a face. */
  get isIdle(): boolean {
    return this.plays === IDLE;
  }

  /** He says a line, which can be read for a while. */
  say(line: BondLine | undefined): void {
    if (!line) return;
    const { grpChat, labChat } = this.stage;
    labChat.text = line.str;
    this.speak(line.face);
    grpChat.visible = true;
    grpChat.alpha = 0;
    Tween.get(grpChat, { override: true })
      .to({ alpha: 1 }, FADE)
      .wait(READING)
      .to({ alpha: 0 }, FADE)
      .call(() => this.hush());
  }

  private greet({ str, face }: BondLine): void {
    const { grpChat, labChat } = this.stage;
    labChat.text = str;
    grpChat.visible = true;
    grpChat.alpha = 0;
    Tween.get(grpChat, { override: true }).to({ alpha: 1 }, FADE);
    this.body?.play(face + SAYS, 1, face);
  }

  /** He talks, with that face, until told otherwise. */
  speak(face: string): void {
    this.play(face + SAYS, face);
  }

  /** He listens. */
  listen(face = IDLE): void {
    this.play(face, face);
  }

  /** What he is saying ends here. */
  hush(): void {
    Tween.removeTweens(this.stage.grpChat);
    this.stage.grpChat.visible = false;
    this.listen();
  }

  private play(animation: string, rest: string): void {
    this.plays = animation;
    this.body?.play(animation, 0, rest);
  }

  leave(): void {
    Tween.removeTweens(this.stage.grpChat);
    this.stage.grpChat.visible = false;
    this.body?.release();
    this.body = null;
    this.dbName = '';
    this.plays = IDLE;
  }
}

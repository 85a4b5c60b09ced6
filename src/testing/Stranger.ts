import { vi } from 'vitest';
import { eBagType } from '#config/itemTypes';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { type DisplayObject, stage, TextInput } from '#engine';
import type { LoginView } from '#game/module/login/LoginView';
import type { MainUIView } from '#game/module/mainUI/MainUIView';
import { inReach, placeOf, pointOn } from './reach.ts';
import { ServerLine } from './ServerLine.ts';
import { line } from './slowLine.ts';
import type { WholeGame } from './wholeGame.ts';

/** What leads out of a window, by its name. */
const EXIT = /(close|back|return|cancel|exit|touchBg|skip|btnOk|btnStart|btnGou)[^.]*$|^ClientDressUpView.clothes/i;
/** So many taps lead out of everything, long stories included. */
const PATIENCE = 800;
const DAY = 24 * 60 * 60 * 1000;
const TEXTS = ['', '晴天', '123', '一二三四五六七八九十一二三四五六七八九十'];
/** Tests have no pictures, and clothes without moving parts. */
const MISSING = /资源加载异常|Armature|lost on the way/;

/**
 * Somebody who doesn't know the game. She taps whatever can be tapped, some of it twice, what she knows least before all
 * else. Now and then her line breaks off or is slow, or a day passes. It is an error when something fails, when nothing
 * leads home, and when she has other things than the server keeps for her.
 */
export class Stranger {
  /** What she has done. */
  readonly way: string[] = [];
  private readonly errors: string[] = [];
  private readonly known = new Map<string, number>();

  /** The same numbers lead her the same way. */
  constructor(
    private readonly game: WholeGame,
    private account: string,
    private readonly random: () => number,
  ) {
    vi.spyOn(Math, 'random').mockImplementation(random);
    // A new page begins at the login too.
    vi.stubGlobal('location', { reload: () => App.Session.reLogin() });
    vi.spyOn(console, 'error').mockImplementation((...values) => this.fails(values.join(' ')));
    // What fails in a window is reported beside the game, which goes on.
    const later = queueMicrotask;
    vi.stubGlobal('queueMicrotask', (act: () => void) =>
      later(() => {
        try {
          act();
        } catch (error) {
          this.fails((error as Error).stack!);
        }
      }),
    );
  }

  private fails(text: string): void {
    if (!MISSING.test(text)) this.errors.push(text);
  }

  async comesHome(account = this.account): Promise<void> {
    this.account = account;
    this.way.push(`comes as ${account}`);
    await this.game.until(() => App.ViewMgr.openViews().length > 0);
    if (this.random() < 0.7) line.become(true);
    const look = () => this.game.window<LoginView>('LoginView');
    for (let taps = 0; taps < PATIENCE && !look(); taps++) await this.tapsSomething();
    const login = look()!;
    login.inputAccount.enter(account);
    if (!login.btnGou.selected) this.game.tryTap(login.btnGou);
    this.game.tryTap(login.btnStart);
    if (line.isSlow) await this.hasASlowLine(100);
    await this.goesHome();
  }

  async logsOut(): Promise<void> {
    await this.goesHome();
    App.Session.reLogin();
  }

  async wanders(taps: number): Promise<void> {
    for (let i = 1; i <= taps; i++) {
      const chance = this.random();
      if (chance < 0.01) await this.losesHerLine();
      else if (chance < 0.02) await this.hasASlowLine(20);
      else if (chance < 0.03) this.sleeps();
      else if (chance < 0.06) this.drags();
      else await this.tapsSomething();
      if (i % 25 === 0) await this.goesHome();
    }
  }

  // ---- what she does

  private async tapsSomething(): Promise<void> {
    this.game.pass(16);
    const things = inReach();
    const knows = (thing: DisplayObject) => this.known.get(placeOf(thing)) ?? 0;
    const least = Math.min(...things.map(knows));
    await this.taps(this.oneOf(this.random() < 0.7 ? things.filter(thing => knows(thing) === least) : things));
  }

  /** Where nothing can be tapped, she waits. */
  private async taps(thing: DisplayObject | undefined): Promise<void> {
    const point = thing && pointOn(thing);
    if (point) {
      const place = placeOf(thing);
      const times = this.random() < 0.25 ? 2 : 1;
      this.known.set(place, (this.known.get(place) ?? 0) + 1);
      this.way.push(times > 1 ? `${place} twice` : place);
      if (thing instanceof TextInput)
        thing.enter(place === 'LoginView.inputAccount' ? this.account : this.oneOf(TEXTS)!);
      for (let i = 0; i < times; i++) {
        stage.tap(point.x, point.y);
        this.game.pass(60);
      }
    }
    this.game.pass(this.random() < 0.5 ? 200 : 800);
    await this.game.webAnswers();
  }

  private drags(): void {
    const [x, y] = [100 + this.random() * 520, 200 + this.random() * 900];
    const [dx, dy] = this.random() < 0.5 ? [0, -80] : [-60, 0];
    this.way.push(`drags from ${Math.round(x)}, ${Math.round(y)}`);
    stage.touchBegin(x, y);
    for (let i = 1; i <= 5; i++) {
      this.game.pass(16);
      stage.touchMove(x + dx * i, y + dy * i);
    }
    stage.touchEnd(x + dx * 5, y + dy * 5);
    this.game.pass(500);
  }

  private async losesHerLine(): Promise<void> {
    const seconds = Math.round(this.random() * 12);
    this.way.push(`without a network for ${seconds} s`);
    ServerLine.isDead = true;
    for (let i = 0; i < seconds; i++) {
      this.game.pass(1000);
      await this.tapsSomething();
    }
    ServerLine.isDead = false;
    this.game.pass(1000);
  }

  /** She taps on all the same. */
  private async hasASlowLine(taps: number): Promise<void> {
    this.way.push(`on a slow line for ${taps} taps`);
    line.become(true);
    for (let i = 0; i < taps; i++) {
      line.changeGame();
      await this.tapsSomething();
    }
    line.become(false);
    this.way.push('her line is good again');
  }

  /** With the game open: her phone may sleep too. */
  private sleeps(): void {
    const isAwake = this.random() < 0.5;
    this.way.push(isAwake ? 'a day passes' : 'her phone sleeps for a day');
    if (isAwake) App.getCtrl('ChatCtrl').CChat(0, '@newday');
    else vi.setSystemTime(Date.now() + DAY);
    this.game.pass(2000);
  }

  /** Leaves whatever is open, as a player would. */
  private async goesHome(): Promise<void> {
    this.way.push('wants to go home');
    for (let taps = 0; taps < PATIENCE; taps++) {
      this.game.pass(16);
      const main = this.game.window<MainUIView>('MainUIView');
      if (main && App.ViewMgr.showMainUIOnly() && pointOn(main.btnChangeScene)) return this.looksAround();
      const things = inReach();
      const exits = things.filter(thing => EXIT.test(placeOf(thing)));
      await this.taps(this.oneOf(exits.length && this.random() < 0.7 ? exits : things));
    }
    throw new Error(`Nothing leads home. Open are ${App.ViewMgr.openViews()}, in reach ${inReach().map(placeOf)}`);
  }

  private oneOf<T>(list: readonly T[]): T | undefined {
    return list[Math.floor(this.random() * list.length)];
  }

  // ---- what she finds

  private async looksAround(): Promise<void> {
    if (this.errors.length) throw new Error(this.errors.join('\n'));
    // Her line may just be coming back.
    await this.game.until(() => this.game.isHome());
    this.game.pass(300);
    const [has, owns] = [this.has(), this.owns()];
    for (const [what, own] of Object.entries(owns)) {
      const seen = has[what as keyof typeof has];
      if (String(seen) !== String(own)) throw new Error(`She sees other ${what}: ${seen}, not ${own}`);
    }
  }

  /** What the client shows her. */
  private has(): Record<keyof ReturnType<Stranger['owns']>, unknown> {
    const [role, closet] = [App.getModel('RoleModel'), App.getModel('ClosetModel')];
    const { diamond, starCoin, goldCoin, redDiamond, name } = AttrEnum;
    const clothes = closet.getClotheAllList(1).map(({ id, type }) => closet.getClothesData(id, type)!);
    return {
      name: role.attrValue(name),
      money: [diamond, starCoin, goldCoin, redDiamond].map(id => role.attrValue(id)),
      items: counts(App.getModel('BagModel').getItemsByType(eBagType.ipBag)),
      clothes: counts(clothes),
      bonds: App.getModel('FetterModel').getFetterList().length,
    };
  }

  /** What the server keeps for her. */
  private owns() {
    const { player } = this.game;
    const { diamond, starCoin, goldCoin, redDiamond } = player.state('role');
    return {
      name: player.file.name,
      money: [diamond, starCoin, goldCoin, redDiamond],
      items: counts(player.state('bag').entries),
      clothes: counts(player.state('closet').pieces),
      bonds: player.state('fetter').men.length,
    };
  }
}

function counts(things: readonly { id: number; count: number }[]): string[] {
  return things.map(({ id, count }) => `${id}: ${count}`).sort();
}

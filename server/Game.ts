import { CAME_ELSEWHERE } from '#proto/frames';
import type { Fields } from '#proto/message';
import { ProtoMap } from '#proto/ProtoMap';
import type { ProtoMapEntry, PushEntry, RequestEntry } from '#proto/ProtoMapEntry';
import type { Answer, Feature, Start, WorldState } from './feature.ts';
import { nameError, plainName } from './names.ts';
import { deliver, letterbox } from './net/keptPushes.ts';
import { noteKinds, once } from './net/repeats.ts';
import { type Link, Player } from './Player.ts';
import type { PlayerFile, Store } from './Store.ts';
import { DAY, dayOf, seconds } from './time.ts';
import { REFUSALS } from './web/accounts.ts';
import { isTokenOf } from './web/tokens.ts';

const SURNAMES = [...'林苏顾沈叶白温江许宋夏安'];
const NAMES = ['小满', '知夏', '初晴', '念念', '星眠', '清欢', '若棠', '听雨', '南枝', '云舒', '拾柒', '青禾'];

/** For so long have those played who don't begin anew. */
const WEEKS = 40 * DAY;

/** The answer to a wrong password. */
const WRONG = 1;

/** How often her file is written while she only plays on, in seconds. */
const SAVE_EVERY = 10;

/** One running game world. It knows players and messages, not sockets: tests talk to it directly. */
export class Game {
  private readonly answers = new Map<number, Answer[]>();
  private readonly online = new Map<number, Player>();
  /** Those who were away when somebody had to do with them, and parts of the world: saved with the next request. */
  private readonly touched = new Set<PlayerFile | keyof WorldState>();

  constructor(
    readonly store: Store,
    private readonly features: Feature[],
    /** Whose lines on the command channel are commands. */
    readonly isTester: (account: string) => boolean = () => false,
  ) {
    for (const answer of features.flatMap(feature => feature.requests ?? [])) {
      const { id } = answer.entry;
      this.answers.set(id, [...(this.answers.get(id) ?? []), answer]);
    }
    for (const feature of features) feature.begin?.(this);
  }

  connect(link: Link): Visitor {
    return new Visitor(this, link);
  }

  /** Every feature that answers to it hears a request, once; the first reply counts. */
  answer(player: Player, entry: RequestEntry, body: object, serial: number): object | undefined {
    this.beginDay(player);
    const reply = once(player, entry, serial, () => {
      const answers = this.answers.get(entry.id) ?? [];
      if (!answers.length) console.warn(`No feature answers ${entry.request.typeName}`);
      const replies = answers.map(answer => answer.handle(player, body));
      return replies.find(one => one !== undefined);
    });
    this.save(player);
    return reply;
  }

  /** Somebody who is in the game. */
  player(actorId: number): Player | undefined {
    return this.online.get(actorId);
  }

  everybody(): Player[] {
    return [...this.online.values()];
  }

  /** Anybody who has ever played. Who is away finds what is pushed to her now when she comes. */
  anyone(actorId: number): Player | undefined {
    const player = this.lookAt(actorId);
    if (player) this.touched.add(player.file);
    return player;
  }

  /** The same for who changes nothing about her: her file isn't written for it. */
  lookAt(actorId: number): Player | undefined {
    const player = this.online.get(actorId);
    if (player) return player;
    const file = this.store.byId(actorId);
    if (!file) return undefined;
    this.complete(file, startOf(file));
    return new Player(file, letterbox(file), this);
  }

  pushTo<P extends object>(players: Iterable<Player>, entry: PushEntry<P>, body: Fields<P>): void {
    for (const player of players) player.push(entry, body);
  }

  /** What belongs to nobody alone. What is changed in it is saved after the request. */
  world<K extends keyof WorldState>(part: K, make: () => WorldState[K]): WorldState[K] {
    this.touched.add(part);
    return this.store.part(part, make);
  }

  create(account: string, name: string, start: Start): PlayerFile {
    const file = this.store.add(account, name, seconds() - (start === 'played' ? WEEKS : 0));
    this.complete(file, start);
    this.store.save(file);
    return file;
  }

  /** Somebody who lives in the world itself: nobody logs in as her, and she is made anew with each start. */
  settle(actorId: number, name: string): PlayerFile {
    const file = this.store.lodge(actorId, name, seconds() - WEEKS);
    this.complete(file, 'played');
    return file;
  }

  /** A feature built after the player's last visit still finds its part. */
  private complete(file: PlayerFile, start: Start): void {
    for (const feature of this.features) {
      (file.state as Record<string, unknown>)[feature.name] ??= feature.create(start);
    }
    file.day ??= dayOf();
  }

  /** The newest connection plays; an older one of the same player ends. */
  enter(file: PlayerFile, link: Link, login = 0): Player {
    this.online.get(file.actorId)?.link.close(CAME_ELSEWHERE);
    this.complete(file, startOf(file));
    const player = new Player(file, link, this, login);
    this.online.set(file.actorId, player);
    return player;
  }

  /** What the client must know of every feature, in the features' order, and what she was sent while she was away. */
  welcome(player: Player): void {
    this.beginDay(new Player(player.file, DEAF, this));
    noteKinds(player, () => {
      for (const feature of this.features) feature.enter?.(player);
    });
    deliver(player.file, player.link);
    this.save(player);
  }

  leave(player: Player): void {
    if (!player.isOnline) return;
    for (const feature of this.features) feature.leave?.(player);
    this.online.delete(player.actorId);
    this.save(player);
  }

  /** Each client is heard of every second, and right behind each request. */
  beat(player: Player): void {
    this.beginDay(player);
    if (player.beatsToNews && !--player.beatsToNews) this.welcome(player);
    for (const feature of this.features) feature.beat?.(player);
    if (seconds() - player.savedAt >= SAVE_EVERY) this.save(player);
  }

  heardOf(player: Player, kind: number): void {
    for (const feature of this.features) feature.heardOf?.(player, kind);
  }

  /** As if days had passed for her and for the world; all others notice only what she shares with them. */
  skipDay(player: Player, days = 1): void {
    player.file.createdAt -= days * DAY;
    for (const { name, age } of this.features) age?.(player.state(name) as never, days * DAY);
    this.world('calendar', today).day -= days;
    player.file.day! -= days;
    this.beginDay(player);
  }

  private beginDay(player: Player): void {
    const day = dayOf();
    const calendar = this.world('calendar', today);
    if (calendar.day < day) {
      const days = day - calendar.day;
      calendar.day = day;
      for (const feature of this.features) feature.worldDay?.(this, days);
    }
    const days = day - (player.file.day ?? day);
    player.file.day = day;
    if (days > 0) for (const feature of this.features) feature.newDay?.(player, days);
  }

  private save(player: Player): void {
    player.savedAt = seconds();
    this.touched.add(player.file);
    for (const one of this.touched) {
      if (typeof one === 'string') this.store.savePart(one);
      else this.store.save(one);
    }
    this.touched.clear();
  }
}

const today = () => ({ day: dayOf() });

/** Hears nothing: she isn't in the game yet. */
const DEAF: Link = { push() {}, close() {} };

/** Parts that come later suit the time that she has played. */
const startOf = ({ createdAt }: PlayerFile): Start => (seconds() - createdAt > 14 * DAY ? 'played' : 'new');

/** One connection, from the first knock to the end. */
export class Visitor {
  private account: string | null = null;
  private player: Player | null = null;
  /** The number with which she logged in. */
  private login = 0;

  constructor(
    private readonly game: Game,
    private readonly link: Link,
  ) {}

  /** Gives the reply, or nothing where the request has none or may not be answered. */
  receive(entry: RequestEntry, body: object, serial: number): object | undefined {
    if (entry.id === ProtoMap.actorBeatTime.id) {
      if (this.player) this.game.beat(this.player);
      return { sendTime: seconds() };
    }
    if (entry.id === ProtoMap.loginCheckPwd.id) {
      this.login = serial;
      return this.checkPassword(body as { account: string; pwd: string });
    }
    if (this.account === null) return undefined;
    switch (entry.id) {
      case ProtoMap.loginActorList.id:
        return this.actorList(this.account);
      case ProtoMap.loginRandomName.id:
        return { ret: 0, name: this.randomName() };
      case ProtoMap.loginCreateActor.id:
        return this.createActor(this.account, body as { name: string });
      case ProtoMap.loginEnterGame.id:
        return this.enterGame(this.account, body as { actorId: number });
    }
    return this.player ? this.game.answer(this.player, entry, body, serial) : undefined;
  }

  /** Called once the reply to a request has gone out. */
  replied(entry: ProtoMapEntry): void {
    if (entry.id === ProtoMap.loginEnterGame.id && this.player) this.game.welcome(this.player);
    for (const tell of this.player?.afterReply.splice(0) ?? []) tell();
  }

  close(): void {
    if (this.player) this.game.leave(this.player);
    this.player = null;
    this.account = null;
  }

  private checkPassword({ account, pwd }: { account: string; pwd: string }): object {
    const errorCode = isTokenOf(account, pwd, this.game.store.secret) ? (REFUSALS.get(account) ?? 0) : WRONG;
    this.account = errorCode ? null : account;
    return { errorCode };
  }

  private actorList(account: string): object {
    const list = this.game.store.ofAccount(account);
    return {
      // The place in the list of the one who played last. A new account's first role will have it too.
      last: 0,
      list: list.map(({ actorId, name, state: { role } }) => {
        return { actorId, name, head: role?.head ?? 0, level: 1, fight: 0, headFrame: role?.headFrame ?? 1 };
      }),
    };
  }

  private createActor(account: string, request: { name: string }): object {
    const own = this.game.store.ofAccount(account)[0];
    // A reply that got lost: the client asks again and finds its player.
    if (own) return { actorId: own.actorId, errorCode: 0 };
    const name = plainName(request.name);
    const errorCode = nameError(name, this.game.store);
    if (errorCode) return { actorId: 0, errorCode };
    return { actorId: this.game.create(account, name, 'new').actorId, errorCode: 0 };
  }

  private randomName(): string {
    const free = SURNAMES.flatMap(s => NAMES.map(n => s + n)).filter(name => !nameError(name, this.game.store));
    return free[Math.floor(Math.random() * free.length)] ?? `衣橱${seconds() % 100_000}`;
  }

  private enterGame(account: string, { actorId }: { actorId: number }): object {
    const file = this.game.store.byId(actorId);
    if (file?.account !== account) return { ret: 1 };
    this.player = this.game.enter(file, this.link, this.login);
    return { ret: 0 };
  }
}

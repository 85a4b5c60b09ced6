import { ProtoMap } from '#proto/ProtoMap';
import type { ProtoMapEntry } from '#proto/ProtoMapEntry';
import { REFUSALS } from './accounts.ts';
import type { Answer, Feature, Start } from './feature.ts';
import { nameError } from './names.ts';
import { type Link, Player } from './Player.ts';
import type { PlayerFile, Store } from './Store.ts';
import { DAY, seconds } from './time.ts';
import { isTokenOf } from './tokens.ts';

const SURNAMES = [...'林苏顾沈叶白温江许宋夏安'];
const NAMES = ['小满', '知夏', '初晴', '念念', '星眠', '清欢', '若棠', '听雨', '南枝', '云舒', '拾柒', '青禾'];

/** For so long have those played who don't begin anew. */
const WEEKS = 40 * DAY;

/** The answer to a wrong password. */
const WRONG = 1;

/** One running game world. It knows players and messages, not sockets: tests talk to it directly. */
export class Game {
  private readonly answers = new Map<number, Answer>();
  private readonly online = new Map<number, Player>();

  constructor(
    readonly store: Store,
    private readonly features: Feature[],
  ) {
    for (const feature of features)
      for (const answer of feature.requests ?? []) this.answers.set(answer.entry.id, answer);
  }

  connect(link: Link): Visitor {
    return new Visitor(this, link);
  }

  answerTo(entry: ProtoMapEntry): Answer | undefined {
    return this.answers.get(entry.id);
  }

  player(actorId: number): Player | undefined {
    return this.online.get(actorId);
  }

  create(account: string, name: string, start: Start): PlayerFile {
    const file = this.store.add(account, name, seconds() - (start === 'played' ? WEEKS : 0));
    this.complete(file, start);
    this.store.save(file);
    return file;
  }

  /** A feature built after the player's last visit still finds its part. */
  private complete(file: PlayerFile, start: Start): void {
    for (const feature of this.features) {
      (file.state as Record<string, unknown>)[feature.name] ??= feature.create(start);
    }
  }

  /** The newest connection plays; an older one of the same player ends. */
  enter(file: PlayerFile, link: Link): Player {
    this.online.get(file.actorId)?.link.close();
    this.complete(file, 'new');
    const player = new Player(file, link, this);
    this.online.set(file.actorId, player);
    return player;
  }

  /** What the client must know of every feature, in the features' order. */
  welcome(player: Player): void {
    for (const feature of this.features) feature.enter?.(player);
    this.store.save(player.file);
  }

  leave(player: Player): void {
    if (this.online.get(player.actorId) === player) this.online.delete(player.actorId);
  }
}

/** One connection, from the first knock to the end. */
export class Visitor {
  private account: string | null = null;
  private player: Player | null = null;

  constructor(
    private readonly game: Game,
    private readonly link: Link,
  ) {}

  /** Gives the reply, or nothing where the request has none or may not be answered. */
  receive(entry: ProtoMapEntry, body: object): object | undefined {
    if (entry.id === ProtoMap.actorBeatTime.id) return { sendTime: seconds() };
    if (entry.id === ProtoMap.loginCheckPwd.id) return this.checkPassword(body as { account: string; pwd: string });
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
    const answer = this.player && this.game.answerTo(entry);
    if (!answer) return undefined;
    const reply = answer.handle(this.player!, body);
    this.game.store.save(this.player!.file);
    return reply;
  }

  /** Called once the reply to a request has gone out. */
  replied(entry: ProtoMapEntry): void {
    if (entry.id === ProtoMap.loginEnterGame.id && this.player) this.game.welcome(this.player);
  }

  close(): void {
    if (this.player) this.game.leave(this.player);
    this.player = null;
    this.account = null;
  }

  private checkPassword({ account, pwd }: { account: string; pwd: string }): object {
    const errorCode = isTokenOf(account, pwd, this.game.store.secret) ? (REFUSALS[account] ?? 0) : WRONG;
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

  private createActor(account: string, { name }: { name: string }): object {
    const own = this.game.store.ofAccount(account)[0];
    // A reply that got lost: the client asks again and finds its player.
    if (own) return { actorId: own.actorId, errorCode: 0 };
    const errorCode = nameError(name, this.game.store);
    if (errorCode) return { actorId: 0, errorCode };
    return { actorId: this.game.create(account, name, 'new').actorId, errorCode: 0 };
  }

  private randomName(): string {
    const free = SURNAMES.flatMap(s => NAMES.map(n => s + n)).filter(name => !this.game.store.isNameTaken(name));
    return free[Math.floor(Math.random() * free.length)] ?? `衣橱${seconds() % 100_000}`;
  }

  private enterGame(account: string, { actorId }: { actorId: number }): object {
    const file = this.game.store.byId(actorId);
    if (file?.account !== account) return { ret: 1 };
    this.player = this.game.enter(file, this.link);
    return { ret: 0 };
  }
}

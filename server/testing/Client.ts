import type { Fields } from '#proto/message';
import { ProtoMap } from '#proto/ProtoMap';
import type { PushEntry, RequestEntry } from '#proto/ProtoMapEntry';
import type { Game, Visitor } from '../Game.ts';
import type { Link } from '../Player.ts';
import { preparePlayer } from '../web/accounts.ts';
import { tokenFor } from '../web/tokens.ts';

/** A client that remembers what it is told. */
export class Client implements Link {
  readonly heard: { id: number; body: object }[] = [];
  closed = false;
  readonly visitor: Visitor;
  /** The number of its next request. */
  serial = 0;

  constructor(private readonly game: Game) {
    this.visitor = game.connect(this);
  }

  /** Somebody who is in the game. As at the log-in, "played" has been here for weeks. */
  static come(game: Game, account: string): Client {
    preparePlayer(game, account);
    const client = new Client(game);
    client.enter(account);
    return client;
  }

  /** Somebody who is far enough in the story that the town is open to her. */
  static comeFar(game: Game, account: string): Client {
    const client = Client.come(game, account);
    const plot = game.player(game.store.ofAccount(account)[0]!.actorId)!.state('plot');
    plot.sectionId = Math.max(plot.sectionId, 15);
    return client;
  }

  push<P extends object>(entry: PushEntry<P>, body: Fields<P>): void {
    this.heard.push({ id: entry.id, body: entry.response.create(body) });
  }
  close(): void {
    this.closed = true;
    this.visitor.close();
  }
  ask<Q extends object, R extends object>(entry: RequestEntry<Q, R>, body: Fields<Q>): R {
    const reply = this.visitor.receive(entry, entry.request.create(body), this.serial++) as R;
    this.visitor.replied(entry);
    return reply;
  }
  last<P extends object>(entry: PushEntry<P>): P | undefined {
    return this.heard.findLast(push => push.id === entry.id)?.body as P | undefined;
  }
  login(account: string): void {
    this.ask(ProtoMap.loginCheckPwd, { account, pwd: tokenFor(account, this.game.store.secret) });
  }
  enter(account: string): void {
    this.login(account);
    const { actorId } = this.ask(ProtoMap.loginCreateActor, { name: `${account}号` });
    this.ask(ProtoMap.loginEnterGame, { actorId });
  }
}

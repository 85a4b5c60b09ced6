import { randomBytes } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { PlayerState, WorldState } from './feature.ts';
import { plainName } from './names.ts';
import type { KeptPush } from './net/keptPushes.ts';
import type { Done } from './net/repeats.ts';

export interface PlayerFile {
  account: string;
  actorId: number;
  name: string;
  createdAt: number;
  /** The day on which she was last here. */
  day?: number;
  state: Partial<PlayerState>;
  letters?: KeptPush[];
  /** What she has asked for last. */
  done?: Done[];
  /** The same in older files, by the requests' numbers. */
  asked?: { told: Record<number, Pick<Done, 'pushes' | 'reply'>> };
}

/** Players of flesh and blood have greater ids. */
export const LODGERS = 10_000;

/** How often it is looked whether what couldn't be written can be written now. */
const PATIENCE = 5000;

/**
 * Keeps each player in one file, and each part of the world that belongs to nobody alone in another. A file is written
 * whole beside the old one, then takes its place. While that fails, on a full disk for instance, the game goes on.
 */
export class Store {
  private readonly players = new Map<number, PlayerFile>();
  private readonly world: Partial<WorldState> = {};
  /** What stands in the files. What was only looked at isn't written again. */
  private readonly written = new Map<string, string>();
  /** What has failed, until it works. */
  private readonly failed = new Map<string, () => void>();
  private retry?: NodeJS.Timeout;
  /** Signs login tokens; kept, so that a restart of the server doesn't log everybody out. */
  readonly secret: string;

  /** Without a folder nothing outlives the process: for tests. */
  constructor(private readonly folder?: string) {
    if (!folder) {
      this.secret = randomBytes(32).toString('hex');
      return;
    }
    this.keep('.', () => mkdirSync(folder, { recursive: true }));
    const secretFile = join(folder, 'secret');
    const secret = ifThere(() => readFileSync(secretFile, 'utf8'));
    this.secret = secret || randomBytes(32).toString('hex');
    if (!secret) this.keep('secret', () => replace(secretFile, this.secret, 0o600));
    // Behind the secret: what they fail with doesn't tell that a disk is read-only.
    for (const room of ['players', 'world']) {
      this.keep(room, () => mkdirSync(join(folder, room), { recursive: true }));
    }
    for (const file of ifThere(() => readdirSync(join(folder, 'players'))) ?? []) {
      if (!/^\d+\.json$/.test(file)) continue;
      const player = read<PlayerFile>(join(folder, 'players', file));
      this.players.set(player.actorId, player);
    }
    for (const file of ifThere(() => readdirSync(join(folder, 'world'))) ?? []) {
      const [, name] = /^(\w+)\.json$/.exec(file) ?? [];
      if (name) Object.assign(this.world, { [name]: read(join(folder, 'world', file)) });
    }
  }

  ofAccount(account: string): PlayerFile[] {
    return [...this.players.values()].filter(player => player.account === account);
  }

  byId(actorId: number): PlayerFile | undefined {
    return this.players.get(actorId);
  }

  all(): Iterable<PlayerFile> {
    return this.players.values();
  }

  isNameTaken(name: string): boolean {
    return [...this.players.values()].some(player => plainName(player.name) === plainName(name));
  }

  /** A player without an account, who is never written. */
  lodge(actorId: number, name: string, createdAt: number): PlayerFile {
    const player: PlayerFile = { account: '', actorId, name, createdAt, state: {} };
    this.players.set(actorId, player);
    return player;
  }

  add(account: string, name: string, createdAt: number): PlayerFile {
    const actorId = Math.max(LODGERS, ...this.players.keys()) + 1;
    const player: PlayerFile = { account, actorId, name, createdAt, state: {} };
    this.players.set(actorId, player);
    return player;
  }

  save(player: PlayerFile): void {
    if (player.actorId > LODGERS) this.write(`players/${player.actorId}`, player);
  }

  remove(actorId: number): void {
    const name = `players/${actorId}`;
    this.players.delete(actorId);
    this.written.delete(name);
    if (this.folder) this.keep(name, () => rmSync(join(this.folder!, `${name}.json`), { force: true }));
  }

  /** A part of the world, made when it is first asked for. */
  part<K extends keyof WorldState>(name: K, make: () => WorldState[K]): WorldState[K] {
    this.world[name] ??= make();
    return this.world[name]!;
  }

  savePart(name: keyof WorldState): void {
    this.write(`world/${name}`, this.world[name]);
  }

  private write(name: string, content: unknown): void {
    if (!this.folder) return;
    this.keep(name, () => {
      const text = JSON.stringify(content, null, 1);
      if (this.written.get(name) === text) return;
      replace(join(this.folder!, `${name}.json`), text);
      this.written.set(name, text);
    });
  }

  /** Does it now, or as soon as it can be done. */
  private keep(name: string, write: () => void): void {
    try {
      write();
    } catch (error) {
      if (!this.failed.size) {
        console.error(`Saving in ${this.folder} fails: what players do now is lost when the server stops. ${error}`);
        this.retry = setInterval(() => this.keepFailed(), PATIENCE).unref();
      }
      this.failed.set(name, write);
      return;
    }
    if (!this.failed.delete(name) || this.failed.size) return;
    clearInterval(this.retry);
    console.log(`Saving in ${this.folder} works again: nothing is lost`);
  }

  private keepFailed(): void {
    for (const [name, write] of this.failed) this.keep(name, write);
  }
}

function replace(file: string, text: string, mode = 0o666): void {
  try {
    writeFileSync(`${file}.new`, text, { mode });
    renameSync(`${file}.new`, file);
  } catch (error) {
    // Half a file takes the room that others need.
    rmSync(`${file}.new`, { force: true });
    throw error;
  }
}

function ifThere<T>(look: () => T): T | undefined {
  try {
    return look();
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error;
    return undefined;
  }
}

function read<T>(file: string): T {
  try {
    return JSON.parse(readFileSync(file, 'utf8')) as T;
  } catch (cause) {
    throw new Error(`${file} cannot be read: repair it, or move it away`, { cause });
  }
}

import { randomBytes } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { PlayerState } from './feature.ts';

export interface PlayerFile {
  account: string;
  actorId: number;
  name: string;
  createdAt: number;
  state: Partial<PlayerState>;
}

/** Keeps each player in one file. A file is written whole beside the old one, then takes its place. */
export class Store {
  private readonly players = new Map<number, PlayerFile>();
  /** Signs login tokens; kept, so that a restart of the server doesn't log everybody out. */
  readonly secret: string;

  /** Without a folder nothing outlives the process: for tests. */
  constructor(private readonly folder?: string) {
    if (!folder) {
      this.secret = randomBytes(32).toString('hex');
      return;
    }
    mkdirSync(join(folder, 'players'), { recursive: true });
    const secretFile = join(folder, 'secret');
    if (!existsSync(secretFile)) writeFileSync(secretFile, randomBytes(32).toString('hex'), { mode: 0o600 });
    this.secret = readFileSync(secretFile, 'utf8');
    for (const file of readdirSync(join(folder, 'players'))) {
      if (!/^\d+\.json$/.test(file)) continue;
      const player = JSON.parse(readFileSync(join(folder, 'players', file), 'utf8')) as PlayerFile;
      this.players.set(player.actorId, player);
    }
  }

  ofAccount(account: string): PlayerFile[] {
    return [...this.players.values()].filter(player => player.account === account);
  }

  byId(actorId: number): PlayerFile | undefined {
    return this.players.get(actorId);
  }

  isNameTaken(name: string): boolean {
    return [...this.players.values()].some(player => player.name === name);
  }

  add(account: string, name: string, createdAt: number): PlayerFile {
    const actorId = Math.max(10_000, ...this.players.keys()) + 1;
    const player: PlayerFile = { account, actorId, name, createdAt, state: {} };
    this.players.set(actorId, player);
    this.save(player);
    return player;
  }

  save(player: PlayerFile): void {
    if (!this.folder) return;
    const file = join(this.folder, 'players', `${player.actorId}.json`);
    writeFileSync(`${file}.new`, JSON.stringify(player, null, 1));
    renameSync(`${file}.new`, file);
  }

  remove(actorId: number): void {
    this.players.delete(actorId);
    if (this.folder) rmSync(join(this.folder, 'players', `${actorId}.json`), { force: true });
  }
}

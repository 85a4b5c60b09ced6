import { App } from '#core/App';
import type { BaseModel } from '#core/BaseModel';

interface Social {
  FriendModel: BaseModel & { getFriendData?(actorId: number): object | undefined };
  GuildModel: BaseModel & { getMemberInfo?(actorId: number): object | undefined };
}

interface SocialCtrls {
  FriendCtrl: { CFriendAddReq?(actorId: number): void; CFriendDelFriend?(actorId: number): void };
  LoginCtrl: { CRandomName?(): void };
}

/** What friends and guilds know, as far as they are there. */
export function socialModel<K extends keyof Social>(name: K): Social[K] {
  return App.models[name] as unknown as Social[K];
}

export function socialCtrl<K extends keyof SocialCtrls>(name: K): SocialCtrls[K] {
  return App.ctrls[name] as unknown as SocialCtrls[K];
}

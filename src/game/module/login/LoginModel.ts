import { LoginEvents } from '#common/events/LoginEvents';
import type { SActorList_Actor as Actor } from '#proto/gen/login';

declare module '#core/App' {
  interface Models {
    LoginModel: LoginModel;
  }
}

/** The account's roles on its server, and how its role comes into being. */
export class LoginModel extends LoginEvents {
  /** The connection was lost and has come back: the player is where she was. */
  isRelogin = false;

  private actors: readonly Partial<Actor>[] = [];
  /** The place of the role that plays. */
  private last = -1;
  private _bCreateStep = false;

  /** The story of a new player runs, in which her role is created. */
  get bCreateStep(): boolean {
    return this._bCreateStep;
  }
  set bCreateStep(value: boolean) {
    this._bCreateStep = value;
    this.dispatch(LoginModel.CREATE_STEP_CHANGE);
  }

  setActorList(last: number, list: readonly Actor[]): void {
    this.last = last;
    this.actors = list;
    this.dispatch(LoginModel.S_ACTOR_LIST);
  }

  /** The new role is the one that plays. */
  createActor(actorId: number, name: string): void {
    this.actors = [...this.actors, { actorId, name, head: 0, level: 0, fight: 0, headFrame: 0 }];
    this.last = this.actors.length - 1;
  }

  loginRandomName({ name }: { name: string }): void {
    this.dispatch(LoginModel.LOGIN_RANDOM_NAME, name);
  }

  /** The role that plays; nothing where the account has none yet. */
  getActorInfo(): Partial<Actor> | undefined {
    return this.actors[this.last];
  }
}

import { CardMode } from '#common/CardMode';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { BaseController } from '#core/ctrl/BaseController';
import { Log } from '#core/Log';
import type { SActorInfo, SHeadImgSign, SInitBase, SUpdateActor } from '#proto/gen/actor';
import { ProtoMap } from '#proto/ProtoMap';
import { RoleModel } from './RoleModel.ts';

declare module '#core/App' {
  interface Ctrls {
    RoleCtrl: RoleCtrl;
  }
}

/** The attributes that name and picture the player, with the toast of a change. */
const IDENTITY = { name: 'PopTips4', head: '', sign: 'PopTips5', headFrame: '' } as const;

/** The player's attributes as the server tells them, and the wishes to change name, signature and head. */
export class RoleCtrl extends BaseController<RoleModel> {
  constructor() {
    super();
    const model = new RoleModel(this);
    this.addS2CPushEvent(ProtoMap.actorInit, this.SInitBase, this);
    this.addS2CPushEvent(ProtoMap.actorUpdateProp, ({ values }) => model.updateAttrsValue(values), this);
    this.addS2CPushEvent(ProtoMap.actorServerTime, push => App.GameLogic.updateServerTime(push.serverTime), this);
    this.addS2CPushEvent(ProtoMap.actorUpdateActor, this.SUpdateActor, this);
    this.addS2CPushEvent(ProtoMap.actorUpdateLastDayPT, push => model.updateLastDayPT(push), this);
    this.addS2CPushEvent(ProtoMap.actorHeadFrameList, ({ list }) => model.setHeadFrameList(list), this);
  }

  // ---- requests; what they change comes back as pushes

  /** A new head picture has been uploaded. */
  CUpdateHead(): void {
    this.sendRequest(ProtoMap.actorUpdateHead, {});
  }

  CUpdateHeadFrame(headFrame: number): void {
    this.sendRequest(ProtoMap.actorUpdateHeadFrame, { headFrame });
  }

  CRename(name: string): void {
    this.sendRequest(ProtoMap.actorRename, { name });
  }

  CUpdateSign(sign: string): void {
    this.sendRequest(ProtoMap.actorUpdateSign, { sign });
  }

  /** Asks for another player's card. */
  CActorInfo(actorId: number, mode = CardMode.Show): void {
    this.sendRequest(ProtoMap.actorActorInfo, { actorId }, this.SActorInfo, this, mode);
  }

  /** Asks for the signature under which a picture of the player in these clothes may be uploaded. */
  CHeadImgSign(token: string, clothesIds: readonly number[]): void {
    this.sendRequest(ProtoMap.actorHeadImgSign, { token, clothesIds }, this.SHeadImgSign, this);
  }

  // ---- answers and pushes

  private SInitBase(push: SInitBase): void {
    this.getModel().initBase(push);
    Log.trace('玩家初始化成功');
    App.CtrlMgr.onRoleAttrReady();
  }

  /** What is empty or 0 has not changed. */
  private SUpdateActor(push: SUpdateActor): void {
    const model = this.getModel();
    for (const name of Object.keys(IDENTITY) as (keyof typeof IDENTITY)[]) {
      if (!push[name]) continue;
      const known = model.attrValue(AttrEnum[name] as AttrEnum.name);
      const changed = model.setAttrValue(AttrEnum[name], push[name]);
      if (known && changed && IDENTITY[name]) App.TipsCtrl.popTip(App._T.find(IDENTITY[name]));
    }
  }

  private SActorInfo(card: SActorInfo, mode: CardMode): void {
    if (mode === CardMode.Tell) this.getModel().updateActorInfo(card);
    else if (mode === CardMode.Show || mode === CardMode.ShowOnly) {
      App.ViewMgr.open(App.ViewConf.OtherRoleInfoPanel, [card, mode]);
    }
  }

  private SHeadImgSign(reply: SHeadImgSign | null): void {
    if (reply) this.getModel().dispatch(RoleModel.SEVER_HEAD_SIGN, reply.sign);
    else console.error('异常信息:', reply);
  }
}

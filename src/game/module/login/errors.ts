import { App } from '#core/App';

/** Why the game server lets somebody not in. */
export class LoginErrorCode {
  static readonly enSuccess = 0;

  /** A reason without a text of its own is told in general. */
  static getErrStr(code: number): string {
    return App._T.find(`LoginErrorCode${code}`) || App._T.find('LoginErrorCode9');
  }
}

/** Why a role was not created, as the server tells it. */
export enum ActorError {
  NOERR = 0,
  ERR_SQL = -1,
  ERR_SESS = -2,
  ERR_GAMESER = -3,
  ERR_DATASAVE = -4,
  ERR_SELACTOR = -5,
  ERR_SAMENAME = -6,
  ERR_NOUSER = -7,
  ERR_SEX = -8,
  ERR_NORANDOMNAME = -9,
  ERR_ZY = -10,
  ERR_JOB = -11,
  ERR_NAME = -12,
  ERR_GUID = -13,
  ERR_CROSSWAR = -14,
  ERR_MAXACTOR = -15,
  ERR_NAME_TOO_SHORT = -16,
  ERR_NAME_TOO_LONG = -17,
  ERR_BAND = -18,
}

export const CreateActorError: Readonly<Record<number, string>> = {
  [ActorError.NOERR]: '正确',
  [ActorError.ERR_SQL]: 'sql错误',
  [ActorError.ERR_SESS]: '用户没登陆',
  [ActorError.ERR_GAMESER]: '游戏服务没准备好',
  [ActorError.ERR_DATASAVE]: '角色上一次保存数据是否出现异常',
  [ActorError.ERR_SELACTOR]: '客户端选择角色的常规错误',
  [ActorError.ERR_SAMENAME]: '角色名称重复',
  [ActorError.ERR_NOUSER]: '角色不存在',
  [ActorError.ERR_SEX]: '错误的性别',
  [ActorError.ERR_NORANDOMNAME]: '随机生成的名字已经分配完',
  [ActorError.ERR_ZY]: '客户端上传的角色阵营参数错误',
  [ActorError.ERR_JOB]: '客户端上传的角色职业参数错误',
  [ActorError.ERR_NAME]: '名称无效，名称中包含非法字符',
  [ActorError.ERR_GUID]: '如果玩家是帮主，不能删除该角色，需要玩家退帮',
  [ActorError.ERR_CROSSWAR]: '已经登陆到其他服务器',
  [ActorError.ERR_MAXACTOR]: '已经超过最大可建角色数量',
  [ActorError.ERR_NAME_TOO_SHORT]: '名称太短',
  [ActorError.ERR_NAME_TOO_LONG]: '名称太长',
  [ActorError.ERR_BAND]: '角色被封禁',
};

import type { Texts } from '../types.ts';

/** Logging in, the player's role and profile. */
export default {
  LoginErrorCode0: '操作成功',
  LoginErrorCode1: '账号或密码错误',
  LoginErrorCode2: '没有这个账号',
  LoginErrorCode3: '已经在线',
  LoginErrorCode4: '服务器忙',
  LoginErrorCode5: '服务器没有开放',
  LoginErrorCode6: 'session服务器有问题',
  LoginErrorCode7: '不存在这个服务器',
  LoginErrorCode8: '账户纳入防沉迷',
  /** For every other code. */
  LoginErrorCode9: '登录失败，请稍后再试',

  ROLE_NAME_NOT_NULL: '输入名字后才可创建角色',
  OfficialQQ: '官方Q群:{0}',
} satisfies Texts;

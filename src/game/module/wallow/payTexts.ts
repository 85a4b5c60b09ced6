import type { PayLimit } from '#config/rules/payLimits';

const LAW = '根据国家规定，您的账号已被纳入防沉迷系统,';

/** Why a minor can't pay, in the words of the law. */
export function payText(limit: PayLimit): string {
  switch (limit.kind) {
    case 'unregistered':
      return '由于您尚未完成实名登记，当前无法进行充值和付费。为了您更好的游戏体验，请及时完成实名信息登记。';
    case 'never':
      return `${LAW}当前无法进行任何充值和付费`;
    case 'once':
      return `${LAW}当前无法进行超过人民币${limit.most}元的充值和付费`;
    case 'month':
      return `${LAW}本月累计充值和付费不能超过人民币${limit.most}元`;
  }
}

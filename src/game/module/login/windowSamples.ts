import type { ViewConf } from '#common/ViewConf';
import type { PhpServerInfo } from '#platform/backEnd';
import { USER_AGREEMENT } from './papers/UserAgreementView.ts';

const server: PhpServerInfo = { server_id: 1, name: '花语大道', server_status: 1, labServer: '春风一区' };

export default {
  LoginServerTipsView: () => [server],
  UserAgreementInfoView: () => [USER_AGREEMENT],
} satisfies Partial<Record<keyof typeof ViewConf, () => unknown[]>>;

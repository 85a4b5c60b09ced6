import { CreateRoleView } from './CreateRoleView.ts';
import { AgeNoticeView } from './papers/AgeNoticeView.ts';
import { CounselView } from './papers/CounselView.ts';
import { UserAgreementInfoView } from './papers/UserAgreementInfoView.ts';

export default { CreateRoleView, AgeNoticeView, CounselView, UserAgreementInfoView };

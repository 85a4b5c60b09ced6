import { LoginCtrl } from './LoginCtrl.ts';
import { LoginModel } from './LoginModel.ts';
import { LoginView } from './LoginView.ts';
import { AgeNoticeView } from './papers/AgeNoticeView.ts';
import { CounselView } from './papers/CounselView.ts';
import { UserAgreementInfoView } from './papers/UserAgreementInfoView.ts';
import { UserAgreementView } from './papers/UserAgreementView.ts';
import { ItemLabel } from './servers/ItemLabel.ts';
import { LoginServerList } from './servers/LoginServerList.ts';
import { LoginServerTipsView } from './servers/LoginServerTipsView.ts';

// The windows too: they open before those of the features are there.
export default {
  LoginCtrl,
  LoginModel,
  LoginView,
  LoginServerTipsView,
  LoginServerList,
  UserAgreementView,
  UserAgreementInfoView,
  ItemLabel,
  AgeNoticeView,
  CounselView,
};

import { AgeNoticeView } from './AgeNoticeView.ts';
import { CounselView } from './CounselView.ts';
import { ItemLabel } from './ItemLabel.ts';
import { LoginCtrl } from './LoginCtrl.ts';
import { LoginModel } from './LoginModel.ts';
import { LoginServerList } from './LoginServerList.ts';
import { LoginServerTipsView } from './LoginServerTipsView.ts';
import { LoginView } from './LoginView.ts';
import { UserAgreementInfoView } from './UserAgreementInfoView.ts';
import { UserAgreementView } from './UserAgreementView.ts';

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

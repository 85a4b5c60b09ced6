import { LoginCtrl } from './LoginCtrl.ts';
import { LoginModel } from './LoginModel.ts';
import { LoginView } from './LoginView.ts';
import { UserAgreementView } from './papers/UserAgreementView.ts';
import { ItemLabel } from './servers/ItemLabel.ts';
import { LoginServerList } from './servers/LoginServerList.ts';
import { LoginServerTipsView } from './servers/LoginServerTipsView.ts';

// The windows too: they may open before any others are there.
export default {
  LoginCtrl,
  LoginModel,
  LoginView,
  LoginServerTipsView,
  LoginServerList,
  UserAgreementView,
  ItemLabel,
};

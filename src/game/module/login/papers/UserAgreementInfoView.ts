import { BaseUxView } from '#core/windows/BaseUxView';
import { Collection, type Group, type Parts } from '#engine';
import { privacyPolicy } from '../documents/privacyPolicy.ts';
import { userAgreement } from '../documents/userAgreement.ts';
import { PRIVACY_POLICY, USER_AGREEMENT } from './UserAgreementView.ts';

const DOCUMENTS: Record<string, { title: string; text: string }> = {
  [USER_AGREEMENT]: { title: '用户协议', text: userAgreement },
  [PRIVACY_POLICY]: { title: '隐私保密政策', text: privacyPolicy },
};

export interface UserAgreementInfoView extends Parts<'UserAgreementInfoSkin'> {}
/** Shows a legal document, a row for each of its lines. */
export class UserAgreementInfoView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'UserAgreementInfoSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.title = '信息';
    this.addTouchEvent(this.btnOk, this.closeSelf);
  }

  override open(document: string): void {
    super.open();
    const { title, text } = DOCUMENTS[document] ?? { title: '', text: '' };
    this.labDocument.text = title;
    this.list.collection = new Collection(text.split('\n'));
  }
}

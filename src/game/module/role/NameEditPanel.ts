import type { QuickBuyPanelEx } from '#common/buy/QuickBuyPanelEx';
import { BagEvents } from '#common/events/BagEvents';
import { LoginEvents } from '#common/events/LoginEvents';
import { ActorCommConfHelp } from '#config/helpers/ActorCommConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { RoleAttrConst } from '#core/RoleAttrConst';
import { addButtonShader } from '#core/utils/touch';
import { BaseUxView } from '#core/windows/BaseUxView';
import { openAndFill } from '#core/windows/openAndFill';
import { type Group, type Parts, Tween } from '#engine';

export interface NameEditPanel extends Parts<'NameEditPanelSkin'> {}

/** Another name for the player, for a card. */
export class NameEditPanel extends BaseUxView {
  private readonly cardId = ActorCommConfHelp.getActorCommConf().renameItemId;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'NameEditPanelSkin';
  }

  protected override initUI(): void {
    super.initUI();
    const card = ItemConfHelp.getItemConf(this.cardId);
    this.imgCard.source = ItemConfHelp.getItemIcon(card);
    this.labCard.text = card?.name ?? '';
    addButtonShader(this.btnRandom);
    this.addTouchEvent(this.btnRandom, this.random);
    this.addTouchEvent(this.imgCard, this.buyCard);
    this.addTouchEvent(this.btnOk, this.rename);
  }

  override open(): void {
    super.open();
    this.title = App._T.find('TITLE9');
  }

  protected override addModelEvents(): void {
    App.models.LoginModel!.addEventListen(LoginEvents.LOGIN_RANDOM_NAME, this.showRandom, this);
    this.role.addEventListen(RoleAttrConst.getAttrEvent(AttrEnum.name), this.showName, this, true);
    for (const event of [BagEvents.ADD_ITEMS, BagEvents.DEL_ITEM, BagEvents.UPDATE_ITEMS]) {
      App.getModel('BagModel').addEventListen(event, this.countCards, this, true);
    }
  }

  private get role() {
    return App.getModel('RoleModel');
  }

  private get cards(): number {
    return App.getModel('BagModel').getItemNum(this.cardId);
  }

  private showName(): void {
    this.labName.text = this.role.attrValue(AttrEnum.name) ?? '';
    this.txtName.text = '';
  }

  private countCards(): void {
    this.labCount.text = `${this.cards}/1`;
  }

  /** The server may have run out of names: then hers stays. */
  private showRandom(name: string): void {
    if (name) this.txtName.text = name;
  }

  private random(): void {
    App.getCtrl('LoginCtrl').CRandomName();
    this.btnRandom.rotation = 0;
    Tween.get(this.btnRandom, { override: true }).to({ rotation: 360 }, 200).set({ rotation: 0 });
  }

  private buyCard(): void {
    openAndFill<QuickBuyPanelEx>(App.ViewConf.QuickBuyPanelEx, null, panel => panel.setGoodsInfo(this.cardId));
  }

  private rename(): void {
    const { text } = this.txtName;
    if (!this.cards) this.buyCard();
    else if (!text) App.TipsCtrl.popTip(App._T.find('PopTips34'));
    else if (text === this.role.attrValue(AttrEnum.name)) App.TipsCtrl.popTip('角色名字重复');
    else {
      App.getCtrl('RoleCtrl').CRename(text);
      this.closeSelf();
    }
  }
}

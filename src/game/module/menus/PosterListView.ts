import { SettingEvents } from '#common/events/SettingEvents';
import { RoomView } from '#common/RoomView';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { hearOfSystems } from '#common/unlock/hearOfSystems';
import { eRunActionType } from '#common/widgets/BaseItemRender';
import type { MenuButton, MenuButtons } from '#common/widgets/menus/menuButtons';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { RES_DIR_BUTTONLIST_ICON } from '#core/res/directories';
import { SettingKey } from '#core/SettingKey';
import type { Group, Parts } from '#engine';
import { PosterListItemRander } from './PosterListItemRander.ts';

export interface PosterListView extends Parts<'PosterListSkin'> {}

/** Systems that belong together, as the storeys of a house: each shows who works there, and leads to them. */
export class PosterListView extends RoomView {
  protected bHasTopBar = false;
  protected btnList: readonly MenuButton[] = [];
  protected listViewParam: Pick<MenuButtons, 'btnList' | 'titleIcon' | 'title'> | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PosterListSkin';
  }

  protected override initUI(): void {
    super.initUI();
    if (this.bHasTopBar) {
      this.setMoneyTopBar([{ attrEnum: AttrEnum.diamond, bRunNum: true }, { attrEnum: AttrEnum.starCoin }]);
    }
    this.list.itemRenderer = this.getListItemRender();
    this.list.source = [];
    this.addTouchEvent(this.btnBack, this.closeSelf);
  }

  protected getListItemRender(): typeof PosterListItemRander {
    return PosterListItemRander;
  }

  override open(menu: NonNullable<PosterListView['listViewParam']>): void {
    super.open();
    this.listViewParam = menu;
    this.btnList = menu.btnList;
    this.imgTitle.source = menu.titleIcon
      ? `${RES_DIR_BUTTONLIST_ICON}bt_${menu.titleIcon}.png`
      : 'assets/ui/menu/gable.png';
    this.labTitle.text = menu.titleIcon ? '' : menu.title;
    hearOfSystems(this.updataList, this);
    const reds = SettingEvents.createEventName(SettingKey.CLOTHING_DECOMPOSE_REDS);
    App.getModel('SettingModel').addEventListen(reds, this.updataList, this);
    this.eventFunc();
  }

  /** The storeys slide in like drawers, from both sides in turn. */
  protected eventFunc(): void {
    this.list.updateSource(this.shown, eRunActionType.EnterEff3);
  }

  protected updataList(): void {
    this.list.updateSource(this.shown, eRunActionType.Null);
  }

  private get shown(): MenuButton[] {
    return this.btnList.filter(({ sysId }) => !sysId || GameWinManager.getIsShow(sysId));
  }

  override close(): void {
    super.close();
    App.getModel('ClosetModel').hideMenu(false);
  }
}

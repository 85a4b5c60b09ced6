import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { ShaderUtil } from '#core/effects/ShaderUtil';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ev, type ItemTap, type Label, type Parts, type StageTouch } from '#engine';
import { GameWinManager } from '../../unlock/GameWinManager.ts';
import { hearOfSystems } from '../../unlock/hearOfSystems.ts';
import { ViewConf } from '../../ViewConf.ts';
import { BaseItemRender } from '../BaseItemRender.ts';
import type { MenuButton, MenuButtons } from './menuButtons.ts';

const BUTTON_HEIGHT = 40;

export interface ButtonList extends Parts<'ButtonListSkin'> {}

/** A header that opens a column of buttons above itself, one for each system of a menu. */
export class ButtonList extends BaseUxComponent {
  /** The lists of each group, of which one is open at a time. */
  static readonly allButtonList = new Map<string, Set<ButtonList>>();

  listData: MenuButtons | null = null;
  groupName = '';
  private isOpen = false;

  constructor() {
    super();
    this.skinName = 'ButtonListSkin';
  }

  bindData(listData: MenuButtons): void {
    this.leaveGroup();
    this.listData = listData;
    this.groupName = listData.groupName;
    this.labText.text = listData.title;
    this.close_();
    if (this.stage) this.listen();
  }

  protected override onAdded(): void {
    super.onAdded();
    if (this.listData) this.listen();
  }

  protected override onRemoved(): void {
    super.onRemoved();
    this.close_();
    this.close();
    this.leaveGroup();
  }

  private listen(): void {
    this.addTouchEvent(this, this.toggle);
    this.addEvent(Ev.TAP, this.stage!, this.tapped);
    this.addEvent(Ev.ITEM_TAP, this.listSubBtn, this.choose);
    hearOfSystems(this.refresh, this);
    if (!this.groupName) return;
    const group = ButtonList.allButtonList.get(this.groupName) ?? new Set();
    ButtonList.allButtonList.set(this.groupName, group.add(this));
  }

  private leaveGroup(): void {
    const group = ButtonList.allButtonList.get(this.groupName);
    if (group?.delete(this) && !group.size) ButtonList.allButtonList.delete(this.groupName);
  }

  private toggle({ target }: StageTouch): void {
    if (target.isWithin(this.listSubBtn)) return;
    if (this.isOpen) this.close_();
    else this.open();
  }

  /** A tap anywhere else. */
  private tapped({ target }: StageTouch): void {
    if (!target.isWithin(this)) this.close_();
  }

  private open(): void {
    for (const other of ButtonList.allButtonList.get(this.groupName) ?? []) other.close_();
    this.isOpen = true;
    this.grpList.top = -BUTTON_HEIGHT * this.listData!.btnList.length;
    this.refresh();
  }

  private close_(): void {
    this.isOpen = false;
    this.grpList.top = 0;
    UxUtils.setList(this.listSubBtn, []);
  }

  /** Systems have opened, or been announced. */
  private refresh(): void {
    if (this.isOpen) UxUtils.setList(this.listSubBtn, this.listData!.btnList);
  }

  private choose({ item }: ItemTap<MenuButton>): void {
    this.close_();
    if (item.sysId) GameWinManager.setWinID(item.sysId);
    else App.ViewMgr.open(ViewConf[item.winKey]);
  }
}

/** A button of the column: there as soon as its system is announced, grey until it opens. */
export class ButtonListItemRender extends BaseItemRender<MenuButton> {
  constructor() {
    super();
    this.skinName = 'ComBtn5Skin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    const { label = '', sysId } = this._data ?? {};
    const text = this.part<Label>('labelDisplay');
    if (text) text.text = label;
    this.visible = this.includeInLayout = !sysId || GameWinManager.getIsShow(sysId);
    ShaderUtil.setGray(this, Boolean(sysId && GameWinManager.getWinIsPreview(sysId)));
  }
}

registerClasses({ ButtonList, ButtonListItemRender });

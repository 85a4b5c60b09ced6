import type { GetWayEntry } from '#config/getWays';
import { GetWayConfHelp } from '#config/helpers/GetWayConfHelp';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { RES_DIR_SHOW_ICON } from '#core/res/directories';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type ItemTap, type Parts } from '#engine';
import { GameWinManager } from '../../unlock/GameWinManager.ts';
import { ViewConf, type ViewConfEntry } from '../../ViewConf.ts';

/** Something to collect that is no item. */
export interface Collectible {
  num: string | number;
  name: string;
  desc: string;
  /** Its picture among the large icons. */
  iconName: string;
  gainWayId: number;
}

/** How high the popup is, and how much each way adds. */
const WITHOUT_WAYS = 556;
const WAY = 108;
const MOST_WAYS = 4;

export interface GainWayView extends Parts<'GainWayViewSkin'> {}

/** Tells of a collectible, and leads to the places where it is got. */
export class GainWayView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GainWayViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.ITEM_TAP, this.listGetWay, this.onClickItem);
  }

  override open({ num, name, desc, iconName, gainWayId }: Collectible): void {
    super.open();
    this.labSerialNum.text = String(num);
    this.labName.text = name;
    this.labDes.text = desc;
    this.imgShow.source = `${RES_DIR_SHOW_ICON}${iconName}.png`;
    const ways = GetWayConfHelp.createGetWayList(gainWayId);
    UxUtils.setList(this.listGetWay, ways);
    this.grpShowAction.height = WITHOUT_WAYS + WAY * Math.min(ways.length, MOST_WAYS);
  }

  protected onClickItem({ item }: ItemTap<GetWayEntry>): void {
    leaveBy(item, this);
  }
}

/** The window to which a way leads takes the popup's place. */
export function leaveBy({ sysId, view }: GetWayEntry, popup: BaseUxView): void {
  const entry = (ViewConf as Record<string, ViewConfEntry | undefined>)[view ?? ''];
  if (sysId) GameWinManager.setWinID(sysId);
  else App.ViewMgr.open(entry);
  const target = entry && App.ViewMgr.getView(entry.key);
  if (target) popup.parent?.addChild(target);
  popup.closeSelf();
}

registerClasses({ GainWayView });

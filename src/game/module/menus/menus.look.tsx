import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { pushEvent } from '#core/ctrl/busEvents';
import { before, type Scenes } from '#look';
import { ProtoMap } from '#proto/ProtoMap';

/** A menu whose systems are all there; those in the list are only announced. */
const menu = (view: 'ClothsListView' | 'TujianListView' | 'WanFaListView', announced: number[] = []) =>
  before(1200, () => {
    const role = App.getModel('RoleModel');
    for (const mask of [AttrEnum.sysPreview, AttrEnum.nextSysPreview]) role.setAttrValue(mask, -1);
    const list = announced.map(sysId => ({ sysId, unsatisfiedCondIndex: 1 }));
    App.MessageCenter.dispatch(pushEvent(ProtoMap.actorSysPreviewList.id), { list });
    App.ViewMgr.open(App.ViewConf[view]);
  });

export default {
  'menu-clothes': menu('ClothsListView'),
  'menu-clothes-closed': menu('ClothsListView', [14, 15, 16]),
  'menu-handbooks': menu('TujianListView'),
  'menu-handbooks-closed': menu('TujianListView', [39, 40]),
  'menu-modes': menu('WanFaListView', [48]),
} satisfies Scenes;

import { GuideConst } from '#common/guide/GuideConst';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { pushEvent } from '#core/ctrl/busEvents';
import { MainScene } from '#core/scenes/scenes';
import { type DisplayObject, stage } from '#engine';
import type { Scenes } from '#look';
import { ProtoMap } from '#proto/ProtoMap';
import type { MainUIView } from './MainUIView.ts';
import { CITY, HOME, type Scene } from './scenes.ts';

/** What the features will say one day. */
const busy: Record<string, object> = {
  HorseRaceLampModel: { getNotice: () => [{}] },
  MailModel: { getRedPoint: () => 3 },
  FriendModel: { getFriendQueryList: () => [{}] },
  TimeLimitGiftModel: { getGifts: () => [{}], getEndTime: () => App.DateUtils && 600_000_000 },
  AchieveModel: { getIsVoucher: () => true },
  ChatModel: { getChatAllRed: () => 12, getChannelName: () => '世界' },
  QuestModel: { getQuestData: () => ({ id: 1002, progressList: [] }) },
};

function main(scene: Scene, prepare: (view: MainUIView) => void = () => {}): () => DisplayObject {
  return () => {
    const ui = stage.addChild(App.StageUtils.getUIStage());
    stage.addChildAt(App.LayerManager.GAME_SCENE, 1);
    new MainScene().onEnter();
    const view = App.ViewMgr.getView<MainUIView>(ViewConf.MainUIView.key)!;
    view.open(scene);
    view.setVisible(true);
    // After what the server tells a player who has just come.
    App.TimerMgr.doTimer(800, 1, () => prepare(view), view);
    return ui;
  };
}

/** Every system is announced, and none is open. */
function announceAll(): void {
  const list = Array.from({ length: 48 }, (_, i) => ({ sysId: i + 1, unsatisfiedCondIndex: 1 }));
  App.MessageCenter.dispatch(pushEvent(ProtoMap.actorSysPreviewList.id), { list });
}

/** Every system is open. */
function openAll(view: MainUIView): void {
  for (const [name, facts] of Object.entries(busy)) Object.assign(App.models[name]!, facts);
  const role = App.getModel('RoleModel');
  for (const mask of [AttrEnum.sysPreview, AttrEnum.nextSysPreview]) role.setAttrValue(mask, -1);
  view.open(view.getViewStackIdx() as Scene);
}

export default {
  MainUIView: main(HOME),
  city: main(CITY),
  home: main(HOME),
  wardrobe: main(HOME, view => view.gotoDress()),
  guide: main(HOME, () => void NewGuideMgr.getInstance().testGuide(1, GuideConst.guideStoryEnd, 3)),
  'home-announced': main(HOME, announceAll),
  'home-all': main(HOME, openAll),
  'city-all': main(CITY, openAll),
} satisfies Scenes;

import { FetterEvents } from '#common/events/FetterEvents';
import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import { MusicConfHelp } from '#config/helpers/MusicConfHelp';
import type { ManConf } from '#config/rows/fetter';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { delayFrame } from '#core/time/wrappers';
import { checkHasGuoChange, guoChangEff } from '#core/utils/curtain';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { ViewMgr } from '#core/windows/ViewMgr';
import { type DisplayObject, type EngineEvent, Ev, type Group, type Parts, type StageTouch } from '#engine';
import type { Man } from '#proto/gen/fetter';
import { BondLevel } from './levels/BondLevel.ts';
import { Touches } from './people/Touches.ts';
import { Visited } from './people/Visited.ts';
import { Room } from './Room.ts';
import { DialogueFetterCommonView } from './tales/DialogueFetterCommonView.ts';

export interface FetterView extends Parts<'FetterViewSkin'> {}

const Page = { GIFTS: 0, TALKS: 1, STORIES: 2, PEOPLE: 3 } as const;
const TABS = [
  { icon: 'kit_json.emblem_welfare', name: '礼物' },
  { icon: 'kit_json.emblem_friend', name: '闲聊' },
  { icon: 'kit_json.emblem_story', name: '故事' },
  { icon: 'kit_json.emblem_portrait', name: '名册' },
];
const MUSIC = 13;
const NOBODY = -1;
const FIRST_OPENING = 'firstOpenFetterView';

/** The player visits one of the men whom she knows: she brings gifts, touches him, and hears what he has to tell. */
export class FetterView extends BaseUxView {
  /** Whom she visits. */
  dataInfo: Man | null = null;

  private readonly model = App.getModel('FetterModel');
  private readonly ctrl = App.getCtrl('FetterCtrl');
  private readonly him: Visited;
  private readonly level: BondLevel;
  private readonly room: Room;
  private touches!: Touches;
  private talk: DialogueFetterCommonView | null = null;
  private bFirstOpen = false;
  private readonly actions: Map<DisplayObject, () => void>;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'FetterViewSkin';
    this.__loadGroups = ['FetterView', 'FetterGiftTipsList'].map(skin => `res_ux_${skin}`);
    this.viewStack.removeForDelay();
    this.grpFill.mask = this.imgHeart;
    this.him = new Visited(this, touch => this.touched(touch));
    this.level = new BondLevel(this);
    this.room = new Room(this);
    this.actions = new Map<DisplayObject, () => void>([
      [this.btnBack, () => this.talk || this.closeSelf()],
      [this.btnTouch, () => this.touches.byButton()],
      [this.grpLove, () => this.like()],
      [this.eRewardBtn, () => App.ViewMgr.open(App.ViewConf.FetterRewardTipsView, [this.dataInfo!.id])],
      [this.imgArrow, () => this.room.fold()],
    ]);
  }

  /** The give button is held: the popup for a new level waits until it is let go. */
  set isTouch(value: boolean) {
    this.level.isHeld = value;
  }

  /** She hasn't been told yet of a level that she has gained. */
  get markObj(): boolean {
    return this.level.isDue;
  }

  // ---- life

  protected override initUI(): void {
    super.initUI();
    this.touches = new Touches(this, this.him, () => (this.room.isMoving || this.talk ? null : this.dataInfo));
    this.setMoneyTopBar([{ attrEnum: AttrEnum.starCoin }, { attrEnum: AttrEnum.diamond, bRunNum: true }]);
    for (const [part, act] of this.actions) this.addTouchEvent(part, () => !this.room.isMoving && act());
    this.tabBar.items = TABS;
    this.eRewardBtn.showBg(false);
    this.addEvent(Ev.CHANGING, this.tabBar, this.onChanging);
    const comm = App.getModel('CommModel');
    this.bFirstOpen = !comm.getClientDataValue(FIRST_OPENING);
    if (!this.bFirstOpen) return;
    comm.setClientDataByKey(FIRST_OPENING, 1);
    App.getCtrl('CommCtrl').sendClientData();
  }

  override open(tab?: number): void {
    super.open();
    App.SoundMgr.playBg(MusicConfHelp.getMusicUrl(MUSIC, 1));
    this.viewStack.addBack();
    this.openTab(tab ?? (this.bFirstOpen ? Page.PEOPLE : Page.GIFTS));
    this.markTabs();
  }

  protected override addModelEvents(): void {
    this.model.addEventListen(FetterEvents.FETTER_UPMAN_CHANGE, this.onUpMan, this, true);
    this.model.addEventListen(FetterEvents.FETTER_LIST_CHANGE, this.showMan, this);
    this.model.addEventListen(FetterEvents.FETTER_LIKEID_CHANGE, this.onLiked, this);
    this.model.addEventListen(FetterEvents.FETTER_TOUCHFETTER_CHANGE, this.onTouchAnswer, this);
    this.model.addEventListen(FetterEvents.FETTER_DOUBLEANIM_CHANGE, this.onGiftAnswer, this);
  }

  /** A story that has ended early, or couldn't begin, has left the curtain closed. */
  override setToTop(manager: ViewMgr): void {
    super.setToTop(manager);
    if (checkHasGuoChange()) guoChangEff(false);
  }

  override close(): void {
    super.close();
    if (this.dataInfo) this.model.setOldManId(this.dataInfo.id);
    this.touches?.close();
    this.talk?.close();
    this.room.leave();
    this.level.drop();
    this.him.leave();
    App.getCtrl('CommCtrl').isPopup = true;
    App.SoundMgr.resetDefaultBg();
  }

  // ---- whom she visits

  private get row(): ManConf | undefined {
    return FetterConfHelp.getManConf(this.dataInfo?.id ?? 0);
  }

  /** Without an id it is her favourite, or whom she visited last. */
  private onUpMan(id?: number): void {
    const wanted = id ?? this.model.getFetterLikeId();
    const man = this.model.getFetterManData(wanted) ?? this.model.getFetterManData(this.model.getOldManId() ?? 0);
    this.dataInfo = man ?? this.model.getFetterList()[0] ?? null;
    // What was due belongs to whom she has left.
    if (id) this.level.drop();
    const { row } = this;
    if (row) {
      this.him.hush();
      this.him.show(row);
      this.room.place(row);
      this.labName.text = row.name;
      this.imgNameDi.source = `pic_name_${row.icon}_png`;
    }
    this.showLiked();
    this.showMan();
    this.touches?.showLeft();
    if (id) this.openTab(Page.GIFTS);
    else this.showGroups();
  }

  private showMan(): void {
    this.markTabs();
    if (!this.dataInfo) {
      if (this.model.getFetterList().length) this.onUpMan();
      return;
    }
    this.dataInfo = this.model.getFetterManData(this.dataInfo.id)!;
    this.eRewardBtn.rewardState = Number(FetterConfHelp.getIsReward(this.dataInfo.id));
    this.level.show(this.dataInfo);
  }

  private like(): void {
    const { id } = this.dataInfo!;
    App.SoundMgr.playUIClick();
    this.ctrl.CFetterLike(id === this.model.getFetterLikeId() ? NOBODY : id);
  }

  private onLiked(id: number | undefined): void {
    if (id === NOBODY) App.TipsCtrl.popTip(App._T.find('FetterTips10'));
    else if (id === this.dataInfo?.id) App.TipsCtrl.popTip(App._T.find('FetterTips1'));
    this.showLiked();
  }

  private showLiked(): void {
    const isLiked = this.dataInfo?.id === this.model.getFetterLikeId();
    const name = `fetterView_json.icon_${isLiked ? 'xh' : 'wxh'}`;
    this.imgLove.source = name;
    this.imgLoveZi.source = `${name}_wb`;
  }

  // ---- touches and gifts

  private touched({ stageX, stageY }: StageTouch): void {
    this.touches.at(this.grpEffects.stageToLocal(stageX, stageY));
  }

  private onTouchAnswer(): void {
    this.markTabs();
    this.touches.answered();
  }

  private onGiftAnswer(_reply: object, itemId: number): void {
    if (!this.dataInfo || this.level.isHeld || this.talk) return;
    const lines = FetterConfHelp.getFetterUseItemChatStrConf(itemId, this.dataInfo.id);
    this.him.say(App.RandomUtils.randomArray(lines));
  }

  // ---- pages

  private get page(): number {
    return this.tabBar.selectedIndex;
  }

  private onChanging(event: EngineEvent): void {
    if (this.room.isMoving) return event.preventDefault();
    App.SoundMgr.playUIClick();
    this.showPage();
  }

  private openTab(page: number): void {
    this.tabBar.selectedIndex = page;
    this.showPage();
  }

  private showPage(): void {
    this.showGroups();
    this.viewStack.open(this.page, this.dataInfo);
  }

  private showGroups(): void {
    const isVisit = this.dataInfo !== null && this.page !== Page.PEOPLE;
    for (const group of [this.eProGroup, this.grpRight, this.grpInfo, this.imgArrow, this.grpPosition]) {
      group.visible = isVisit;
    }
    this.grpAnim.visible = this.page !== Page.PEOPLE;
    this.imgBg.source = this.row?.bgIcon ?? 'bg_jb01_jpg';
    this.room.arrange();
  }

  /** Three frames later the tabs are there. */
  @delayFrame(3)
  private markTabs(): void {
    const id = this.dataInfo?.id ?? 0;
    const reds = [
      false,
      FetterConfHelp.getLdleTalkRed(id),
      FetterConfHelp.getStoryRed(id),
      FetterConfHelp.getFetterListAllRed(),
    ];
    for (const tab of this.tabBar.madeRows) {
      tab.name = `tab_${tab.itemIndex}`;
      RedPointUtils.showRedPoint2(tab as unknown as Group, reds[tab.itemIndex]!, 0, 1, 10, 18);
    }
  }

  // ---- he tells her something

  /** Everything leaves the screen, he comes closer, and they talk. `doneCb` runs when they have come to the end. */
  openDialogue(dialogueId: number, doneCb: () => void): void {
    if (this.room.isMoving || this.talk) return;
    this.him.hush();
    this.room.clear(this.row!, () => {
      const talk = new DialogueFetterCommonView(this);
      talk.viewKey = App.ViewConf.DialogueFetterCommonView.key;
      this.talk = talk;
      this.addChild(talk);
      const speaks = new CallFunc((isSpeaking: boolean, face: string) => {
        if (isSpeaking) this.him.speak(face);
        else this.him.listen(face);
      }, this);
      const ends = new CallFunc(() => {
        doneCb();
        this.closeDialogue();
      }, this);
      talk.open(dialogueId, speaks, ends);
    });
  }

  closeDialogue(): void {
    const { talk } = this;
    if (!talk) return;
    this.talk = null;
    talk.close();
    talk.removeFromParent();
    this.him.listen();
    this.room.restore(this.row!);
  }
}

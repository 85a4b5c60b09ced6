/*
 * Plays a film and counts the seconds until it may be left. `initUI` starts both the loading and
 * the count, so the seconds run from the opening of the window and not from the first picture;
 * `open` keeps the request that `skip` sends at the end. A film that fails to load is just logged,
 * and the count goes on.
 */
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { TimerMgr } from '#core/time/TimerMgr';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { VideoPlayer } from '#engine/clip/VideoPlayer';
import type { CChat } from '#proto/gen/chat';
import type { Fields } from '#proto/message';
import { ProtoMap } from '#proto/ProtoMap';

const FILM = 'assets/video/ad.mp4';
/** So many seconds have to be watched. */
const LONG_ENOUGH = 25;

/**
 * Merges with the class below, so that skin parts such as `btnSkipAd` are typed members of it.
 */
export interface AdView extends Parts<'AdViewSkin'> {}

/** An advert for testers, without the shell and its services. The request for the reward goes out when it is left. */
export class AdView extends BaseUxView {
  protected countNum = 0;
  protected readonly video = new VideoPlayer();
  protected param: Fields<CChat> | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'AdViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.btnSkipAd.visible = false;
    this.addTouchEvent(this.btnSkipAd, this.skip);
    Object.assign(this.video, { horizontalCenter: 0, verticalCenter: 0 });
    this.grpAd.addChild(this.video);
    this.addEvent(Ev.COMPLETE, this.video, this.begin);
    this.addEvent(Ev.RESIZE, this.grpAd, this.fit);
    this.addEvent(VideoPlayer.ERROR, this.video, ({ data }) => console.log('下载广告异常:', data));
    this.video.load(resources.getVirtualUrl(FILM));
    TimerMgr.getInstance().doTimer(1000, 0, this.count, this);
  }

  override open(param: Fields<CChat>): void {
    super.open();
    this.param = param;
    App.SoundMgr.stopBg();
  }

  private begin(): void {
    this.fit();
    this.video.play(0, true);
  }

  /** As large as the screen has room for, and never stretched. */
  private fit(): void {
    const { video, grpAd } = this;
    // A resize can come before the film's size is known, and the division below needs it.
    if (!video.videoWidth) return;
    // The smaller ratio wins: a film of 1280 by 720 in a group of 720 by 1280 gets 0.5625, so 720
    // by 405.
    const scale = Math.min(grpAd.width / video.videoWidth, grpAd.height / video.videoHeight);
    video.width = video.videoWidth * scale;
    video.height = video.videoHeight * scale;
  }

  private count(): void {
    this.countNum++;
    this.labAd.text = `您已观看了${this.countNum}秒`;
    this.btnSkipAd.visible = this.countNum >= LONG_ENOUGH;
  }

  private skip(): void {
    // `param` is cleared right after, so a second tap can't ask for the reward twice.
    if (this.param) App.Session.request(ProtoMap.chatChat, this.param, null, null);
    this.param = null;
    this.closeSelf();
  }

  override destroy(): void {
    // The count would otherwise go on for a window that is gone.
    TimerMgr.getInstance().removeAll(this);
    this.video.close();
    // The counterpart of `stopBg` in `open`.
    App.SoundMgr.resumePlay();
    super.destroy();
  }
}

registerClasses({ AdView });

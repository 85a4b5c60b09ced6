import { App } from '#core/App';
import type { LaunchParams } from '#core/AppVars';
import { AssetAdapter } from '#core/res/AssetAdapter';
import { getResLoadPriority } from '#core/res/getResLoadPriority';
import { ResVer, ResVerNative } from '#core/res/ResVer';
import { ThemeAdapter } from '#core/res/ThemeAdapter';
import { GameEntrace } from '#core/start/GameEntrace';
import { laterScript } from '#core/start/laterScript';
import { spareTime } from '#core/time/spareTime';
import { Component, setAssetAdapter, stage, type Theme, textSettings } from '#engine';
import { toText } from '#engine/assets/files';
import { registerFont } from '#engine/assets/fonts';
import { resources } from '#engine/assets/ResourceLoader';
import { nativeShell } from '#engine/host/nativeShell';
import { pageHook, switchConsoleLog } from '#engine/host/page';
import { fitToScreen } from './fitToScreen.ts';
import { fillLaunchParams } from './launchParams.ts';
import { NativeJSBridge } from './NativeJSBridge.ts';
import { nativeCall } from './nativeCall.ts';
import { initPlatform } from './platform.ts';

/** What the client is made for. */
export const DESIGN = { width: 720, height: 1280 };

/** What the first screen needs, all in one. The page asks for it as soon as the script has come. */
const START = 'packs/start.pack';
const LISTS = ['default.res.json', 'load_group/res_ux_loading.json', 'load_group/res_game_core.json'];

const FONTS = ['syht', 'title'];

/** The entry: put on the stage, it fetches what every later step needs, and hands over to the game entry. */
export class Main extends Component {
  /** While developing, skins come from their sources. */
  constructor(private readonly skins: Theme | null = null) {
    super();
    this.touchEnabled = false;
    fillLaunchParams();
    App.GmMgr.isOpen = Boolean(AppVars.gm);
    switchConsoleLog(App.DeviceUtils.isLocation && !AppVars.dbg);
    initPlatform();
    if (AppVars.isShowConsole) pageHook('showConsole')?.();
  }

  protected override childrenCreated(): void {
    stage.on('pause', () => App.SoundMgr.stopBg());
    stage.on('resume', () => App.SoundMgr.resumePlay());
    if (nativeShell.isPresent) this.setExternalInterfaces();
    else this.runGame();
  }

  /** The shell has the launch parameters. */
  private setExternalInterfaces(): void {
    nativeShell.setCallback('onInitJSData', text => this.onInitJSData(text));
    NativeJSBridge.init();
    nativeCall('getInitJSData');
  }

  private onInitJSData(text: string): void {
    let data: [LaunchParams, typeof versionInfo];
    try {
      data = text.split('|||').map(part => JSON.parse(part)) as typeof data;
    } catch {
      // The shell may send it again. The error would quote the data, and in it the password.
      return console.error('The start data cannot be read');
    }
    [globalThis.AppVars, globalThis.versionInfo] = data;
    AppVars.dbg = versionInfo?.debug;
    AppVars.pf = App.DeviceUtils.isLocation ? 'k2pilot' : versionInfo?.pf;
    AppVars.res = '';
    this.runGame();
    nativeCall('initSDK');
  }

  private runGame(): void {
    setAssetAdapter(new AssetAdapter());
    App.StageUtils.startFullscreenAdaptation(DESIGN.width, DESIGN.height, this.onStageResize);
    pageHook('onBeforeResLoadConfig')?.();
    this.loadConfig().catch(error => {
      console.error(error);
      pageHook('onStartFailed')?.();
    });
  }

  private async loadConfig(): Promise<void> {
    resources.useVersions(App.DeviceUtils.IsNative ? new ResVerNative() : new ResVer());
    resources.priority = getResLoadPriority;
    await resources.openPack(START);
    await this.loadVersions();
    for (const list of LISTS) await resources.loadList(list);
    await Promise.all([this.loadTheme(), this.loadFonts('first/')]);
    textSettings.defaultFont = 'syht';
    new GameEntrace();
    // Texts that lack characters until then are drawn anew.
    spareTime.add(() => this.loadFonts(''));
  }

  /** The page itself knows only those of the files that it asks for. */
  private async loadVersions(): Promise<void> {
    if (!AppVars.v) return;
    Object.assign(verData!, JSON.parse(toText(await resources.readBytes('versions.json'))));
  }

  private loadTheme(): Promise<unknown> {
    const adapter = new ThemeAdapter(this.skins);
    laterScript.add('skins', () => adapter.getOthers('gameUx.cfg'));
    return new Promise((loaded, failed) => adapter.getTheme('first/gameUx.cfg', loaded, failed, this));
  }

  /** In the first folder they have only the characters that are needed until the login. */
  private async loadFonts(folder: 'first/' | ''): Promise<void> {
    const load = async (family: string) =>
      registerFont(family, await resources.readBytes(`font/${folder}${family}.ttf`));
    await Promise.all(FONTS.map(load));
  }

  private onStageResize(): void {
    fitToScreen();
    // Before the game entry the pattern has no picture.
    if (App.getModel('LoginModel')) GameEntrace.updateBgImg();
  }
}

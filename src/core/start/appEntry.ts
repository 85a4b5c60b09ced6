import type { SpShopConf } from '#config/rows/shop';
import type { DisplayObject } from '#engine';
import type { GmView } from '#game/module/gm/GmView';
import { App, type GlobalSettings } from '../App.ts';
import { DebugUtils } from '../DebugUtils.ts';
import { needClass } from '../findClass.ts';
import { Log } from '../Log.ts';
import { SoundMgr } from '../sound/SoundMgr.ts';
import { Keyboard } from '../stage/Keyboard.ts';
import { KeyboardUtils } from '../stage/KeyboardUtils.ts';
import { takeResource } from '../takeResource.ts';
import { NameUtil } from '../texts/NameUtil.ts';
import { WordFilter } from '../texts/WordFilter.ts';
import { PlumeExpandUtils } from '../utils/DisplayUtils.ts';
import { openAndFill } from '../windows/openAndFill.ts';

declare module '../App.ts' {
  interface Services {
    /** Sets the services up with what the start-up group has brought; again after every re-login. */
    Init: typeof Init;
    /** What a key press does in the local test mode. */
    test: typeof test;
    showRuleTips: typeof showRuleTips;
    showRuleTipsById: typeof showRuleTipsById;
    spShopExchange: typeof spShopExchange;
  }
}

declare module '../AppVars.ts' {
  interface LaunchParams {
    /** The base address of the web back end. */
    phpUrl?: string;
  }
}

export function Init(): void {
  App.GlobalData = takeResource<GlobalSettings>('global_json') ?? {};
  // Decodes the tables in the background; the start-up goes on when it is done.
  App._C.init();
  App._T.init();
  NameUtil.getInstance().init();
  App.ResourceMgr.init();
  if (App.DeviceUtils.isLocation) KeyboardUtils.getInstance().addKeyDown(test, App);
  DebugUtils.getInstance().isOpen(App.GlobalData.IsDebug === true);
  DebugUtils.getInstance().setThreshold(16);
  PlumeExpandUtils.getInstance().init();
  SoundMgr.getInstance().startDealSound();
  Log.init();
  WordFilter.getInstance().initTreeConfs(takeResource<string>('filterword_txt') ?? '');
  App.Http.initServer(AppVars.phpUrl ?? '');
}

export function test(keyCode: number): void {
  const { ViewMgr, ViewConf, LayerManager } = App;
  const gm = ViewMgr.getView<GmView>(ViewConf.GmView.key);
  if (keyCode === Keyboard.BACK_QUOTE) {
    if (gm?.visible) ViewMgr.hide(ViewConf.GmView);
    else ViewMgr.open(ViewConf.GmView);
  } else if (keyCode === Keyboard.ENTER && LayerManager.GM) {
    gm?.sendCMd();
  }
}

export function showRuleTips(title: string, text: string): void {
  App.ViewMgr.open(App.ViewConf.RuleTipsView, [title, text]);
}

export function showRuleTipsById(ruleId: number): void {
  const { title, content } = needClass('RuleDesConfHelp').getConf(ruleId);
  showRuleTips(title, content);
}

type AdDialog = DisplayObject & {
  setAdInfo(row: SpShopConf, tips: string, amount: number | string, title: string): void;
};

/** Offers the free supply of one row of the special shop, unless today's are used up. */
export function spShopExchange(id: number, showTip = false): void {
  const shop = App.getModel('ShopModel');
  const row = shop.getSpShopList().find(r => r.id === id);
  if (!row) return;
  if (shop.getSpBought(id) === row.max) {
    if (showTip) App.TipsCtrl.popTip('今日次数已用完');
    return;
  }
  const count = needClass('ShopConfHelp').getSpShopCount(id - 1);
  openAndFill<AdDialog>(App.ViewConf.ShopBJXPView, [6, id], dialog =>
    dialog.setAdInfo(row, row.tips, count, '免费补给'),
  );
}

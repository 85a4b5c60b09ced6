import { table } from '#config/ConfigUtil';
import { eFirstCharge } from '#config/chargeTypes';
import type { GetWayEntry } from '#config/getWays';
import { BeginnerLoginConfHelp } from '#config/helpers/BeginnerLoginConfHelp';
import { CommodityShopConfHelp } from '#config/helpers/CommodityShopConfHelp';
import type { SysUnlockConfig } from '#config/rows/mainUI';
import { eSystemName, SystemInfo, SystemNoAd } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { ViewConf } from '../ViewConf.ts';
import { activityRefusal } from './activities.ts';
import { lockLabel, lockToast } from './lockTexts.ts';
import { systemWindows } from './systemWindows.ts';

const CHATS = [SystemInfo.WorldChat, SystemInfo.FriendChat, SystemInfo.GuildChat];
/** The pages of the exchange by number, and whose coins each of them takes. */
const EXCHANGES = [SystemInfo.WEIFARE_PASS_CHECK, SystemInfo.ARENA, SystemInfo.GUILD];

type Way = Pick<GetWayEntry, 'sysId' | 'param' | 'activityId'>;

/** Which systems are open to the player, and the way into each of them. The server decides; this reads its answers. */
export class GameWinManager {
  /** The player has unlocked the system. One without an unlock rule always is. */
  static getWinIsUnlock(sysId: SystemInfo): boolean {
    if (isLeftOut(sysId)) return false;
    if (!GameWinManager.getSysUnlockConfig(sysId) || sysId > 64) return true;
    const mask = App.getModel('RoleModel').attrValue(sysId <= 32 ? AttrEnum.sysPreview : AttrEnum.nextSysPreview) ?? 0;
    // Attributes are signed, and the last bit counts like any other.
    return ((mask >>> ((sysId - 1) % 32)) & 1) === 1;
  }

  /** The system is announced, with the condition that is still unmet. */
  static getWinIsPreview(sysId: SystemInfo): boolean {
    return Boolean(App.getModel('SysPreviewModel').getSysPreview(sysId));
  }

  /** Whether the system can be entered now. Unless told otherwise, a toast says why it can't. */
  static getIsOpen(sysId?: SystemInfo | null, showTip = true): boolean {
    if (!sysId) return true;
    if (isLeftOut(sysId)) return false;
    const unlocked = GameWinManager.getWinIsUnlock(sysId);
    const open = unlocked && isAlive(sysId);
    if (open || !showTip) return open;
    if (unlocked && sysId === SystemInfo.MATCH_TRIAL) App.TipsCtrl.popTip(App._T.find('PopTips31'));
    else GameWinManager.setSysUnlockTips(sysId);
    return open;
  }

  /** Whether the system's entrance shows: locked ones do as soon as they are announced. */
  static getIsShow(sysId: SystemInfo): boolean {
    if (isLeftOut(sysId) || !hasContent(sysId)) return false;
    return GameWinManager.getWinIsPreview(sysId) || GameWinManager.getWinIsUnlock(sysId);
  }

  /** Whether the activity that a way leads to is running now; else a toast tells. */
  static getIsTimeActiveOpen({ sysId, param, activityId }: Way): boolean {
    const page = param?.[1];
    // Only the page of the season's coins ends with the season.
    if (sysId === SystemInfo.WEIFARE_EXCHANGE && page !== 0) return GameWinManager.getIsOpen(EXCHANGES[Number(page)]);
    const refusal = activityRefusal(sysId, activityId);
    App.TipsCtrl.popTip(refusal);
    return !refusal;
  }

  static getSysUnlockConfig(sysId: SystemInfo): SysUnlockConfig | undefined {
    return table('SysUnlockConfig')?.[sysId];
  }

  /** Tells how the system is unlocked, under its own name or that of `nameId`. */
  static setSysUnlockTips(sysId: SystemInfo, nameId = sysId): void {
    const row = GameWinManager.getSysUnlockConfig(sysId);
    if (row) App.TipsCtrl.popTip(row.des || lockToast(unmetCondition(sysId, row), eSystemName[nameId] ?? ''));
  }

  /** The words on the system's lock. */
  static getTipsStr(sysId: SystemInfo): string {
    const row = GameWinManager.getSysUnlockConfig(sysId);
    return row ? row.tips || lockLabel(unmetCondition(sysId, row)) : '';
  }

  /** Opens the system's window. True when the system is open; else a toast says why not, and no callback runs. */
  static setWinID(
    sysId: SystemInfo,
    params: unknown[] | null = null,
    closeCb: CallFunc | null = null,
    beforeOpen: CallFunc | null = null,
  ): true | undefined {
    const open = sysId === SystemInfo.CHAT ? GameWinManager.getChatIsOpen() : GameWinManager.getIsOpen(sysId);
    if (!open) return undefined;
    beforeOpen?.exe();
    const window = systemWindows[sysId];
    if (!window) return true;
    const given = window.fixed ? null : params;
    App.ViewMgr.open(ViewConf[window.view], given ?? window.params ?? null, closeCb);
    return true;
  }

  // ---- the chat, which is open when one of its channels is

  static getChatIsOpen(): boolean {
    return CHATS.some(id => GameWinManager.getIsOpen(id, false));
  }

  static getChatIsShow(): boolean {
    return CHATS.some(id => GameWinManager.getIsShow(id));
  }

  static getChatWinIsPreview(): boolean {
    return CHATS.some(id => GameWinManager.getWinIsPreview(id));
  }

  static getChatTipsStr(): string {
    return GameWinManager.getTipsStr(SystemInfo.WorldChat);
  }
}

/** The edition that lives on adverts doesn't have the system. */
function isLeftOut(sysId: SystemInfo): boolean {
  return Boolean(globalThis.AppVars?.isAd) && SystemNoAd.includes(sysId);
}

/** What an unlocked system needs besides. */
function isAlive(sysId: SystemInfo): boolean {
  if (sysId === SystemInfo.MATCH_TRIAL) return Boolean(App.getModel('MatchTrialModel').getMatchTrialInfo());
  if (sysId === SystemInfo.WEIFARE_PASS_CHECK) return isSeason();
  if (sysId === SystemInfo.WEIFARE_EXCHANGE) return EXCHANGES.some(id => GameWinManager.getIsOpen(id, false));
  return true;
}

function isSeason(): boolean {
  return (App.getModel('PassCheckModel').getPassInfo()?.passId ?? 0) > 0;
}

/** Some entrances go when there is nothing left behind them, but not under the player's feet. */
function hasContent(sysId: SystemInfo): boolean {
  const { ViewMgr } = App;
  switch (sysId) {
    case SystemInfo.FIRST_CHARGE:
      return (
        ViewMgr.isShow('FirstChargeView') || App.getModel('FirstChargeModel').getFirstState() !== eFirstCharge.CLAIMED
      );
    case SystemInfo.COMMODITY_SHOP:
      return ViewMgr.isShow('CommodityShopView') || Boolean(CommodityShopConfHelp.getIsShow());
    case SystemInfo.BEGINNER_LOGIN:
      return ViewMgr.isShow('BeginnerLoginView') || Boolean(BeginnerLoginConfHelp.getIsShow());
    case SystemInfo.BEGINNER_TASK:
      return Boolean(App.getModel('BeginnerTaskModel').getInfoData()?.isOpening ?? true);
    case SystemInfo.QUESTIONNAIRE:
      return Boolean(globalThis.AppVars?.wenJuanUrl);
    case SystemInfo.WEIFARE_PASS_CHECK:
      return isSeason();
    default:
      return true;
  }
}

function unmetCondition(sysId: SystemInfo, { unlockCond }: SysUnlockConfig) {
  const number = App.getModel('SysPreviewModel').getSysPreview(sysId)?.unsatisfiedCondIndex || 1;
  return unlockCond[number - 1];
}

registerClasses({ GameWinManager });

/*
 * Sets up what the main screen shows and obeys of the player's own: the money bar's four
 * currencies, and the settings for screen fit, music and sound effects.
 */
import { SettingEvents } from '#common/events/SettingEvents';
import { MoneyCom } from '#common/widgets/money/MoneyCom';
import type { MoneyTopBar } from '#common/widgets/money/MoneyTopBar';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { SettingKey } from '#core/SettingKey';
import { TileLayout } from '#engine';
import { fitToScreen } from '#platform/fitToScreen';

/** Two rows, beside who she is. */
export function showMoney(bar: MoneyTopBar): void {
  const cell = (attrEnum: AttrEnum, bRunNum: boolean) => MoneyCom.getMoneyComData({ attrEnum, bRunNum });
  // Four cells in two columns make the two rows.
  bar.dgpMoneyList.layout = new TileLayout({ requestedColumnCount: 2, rowHeight: 54 });
  bar.setShow(
    [
      cell(AttrEnum.redDiamond, true),
      cell(AttrEnum.diamond, true),
      cell(AttrEnum.starCoin, false),
      cell(AttrEnum.goldCoin, false),
    ],
    true,
  );
}

/** Lets the game sound, and fill the screen, as the player wants it: now, and after every change. */
export function followSettings(receiver: object): void {
  // Each setting has an event of its own, named after its key. The callback ignores what the event
  // carries and reads the value from the model, so it applies what is stored at that moment.
  const settings = App.getModel('SettingModel');
  const follow = (key: SettingKey, apply: (value: string) => void) => {
    settings.addEventListen(SettingEvents.createEventName(key), () => apply(settings.getSetting(key)), receiver, true);
  };
  follow(SettingKey.AUTOFIT_SCREEN, fitToScreen);
  // Settings are strings: '1' turns the sound on, and any other value turns it off.
  follow(SettingKey.MUSIC, value => App.SoundMgr.setBgOn(value === '1'));
  follow(SettingKey.SOUND_EFFECT, value => App.SoundMgr.setEffectOn(value === '1'));
}

import { App, type Models } from '#core/App';
import { SettingKey } from '#core/SettingKey';

/** Told when the player switches skeletal animations on or off. */
export const DRAGON_PLAY_CHANGE = `client_Setting_event_${SettingKey.DRAGON_PLAY}`;

/** There is none before the game's controllers have been made. */
export function settings(): Models['SettingModel'] | undefined {
  return App.getModel('SettingModel');
}

/** Whether skeletal animations play. */
export function dragonsPlay(): boolean {
  return (settings()?.getSetting(SettingKey.DRAGON_PLAY) ?? '1') === '1';
}

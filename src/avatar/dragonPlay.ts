import { App } from '#core/App';
import type { BaseModel } from '#core/BaseModel';
import { SettingKey } from '#core/SettingKey';

/** The player's settings, as far as skeletons ask them. */
export interface SettingModel extends BaseModel {
  getSetting(key: string): string;
}

/** Told when the player switches skeletal animations on or off. */
export const DRAGON_PLAY_CHANGE = `client_Setting_event_${SettingKey.DRAGON_PLAY}`;

/** There is none before the game's controllers have been made. */
export function settings(): SettingModel | undefined {
  return App.models.SettingModel as SettingModel | undefined;
}

/** Whether skeletal animations play. */
export function dragonsPlay(): boolean {
  return (settings()?.getSetting(SettingKey.DRAGON_PLAY) ?? '1') === '1';
}

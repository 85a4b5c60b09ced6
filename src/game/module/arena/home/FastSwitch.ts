import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { App } from '#core/App';
import { SettingKey } from '#core/SettingKey';
import type { DisplayObject } from '#engine';
import { isFastOffered } from '../rules.ts';

interface SwitchParts {
  grpFast: DisplayObject;
  imgFast: DisplayObject;
  grpFastTips: DisplayObject;
}

/** Lets her leave out the shows, once she has seen enough of them. */
export class FastSwitch {
  constructor(private readonly parts: SwitchParts) {}

  /** "-1" as long as she has never touched it. */
  private get setting(): string {
    return App.getModel('SettingModel').getSetting(SettingKey.ARENA_FAST_CHALLENGE);
  }

  /** As it stands before her: what she can't see yet changes nothing. */
  get isOn(): boolean {
    return this.setting === '1' && this.parts.grpFast.visible;
  }

  update(afterChallenge: boolean): void {
    const { grpFast, imgFast, grpFastTips } = this.parts;
    const { totalChallengeCount } = App.getModel('ArenaModel').getArenaInfo()?.base ?? {};
    grpFast.visible = isFastOffered();
    if (!afterChallenge || totalChallengeCount === ArenaConfHelp.getArenaCommConf().challengeLock) {
      imgFast.visible = this.setting === '1';
    }
    grpFastTips.visible = grpFast.visible && this.setting === '-1';
  }

  turn(): void {
    if (!isFastOffered()) return;
    const isOn = this.setting !== '1';
    this.parts.imgFast.visible = isOn;
    if (isOn) this.parts.grpFastTips.visible = false;
    App.getModel('SettingModel').setArenaFastChallenge(isOn);
  }
}

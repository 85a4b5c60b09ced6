import { loadTheme, type Theme } from '#engine';
import type { Bytes } from '#engine/assets/files';
import { resources } from '#engine/assets/ResourceLoader';
import { pageHook } from '#engine/host/page';
import { TimerMgr } from '../time/TimerMgr.ts';
import { CfgDecoder } from './CfgDecoder.ts';

/** Supplies the skins of all windows. */
export class ThemeAdapter {
  /** While developing the skins come from their sources; else they lie in the theme archive. */
  constructor(private readonly fromSource: Theme | null = null) {}

  /** Loads the skins and calls back on a later frame. After an error it may be asked again. */
  getTheme(
    themeUrl: string,
    onSuccess: (theme: Theme) => void,
    onError: (error: Error) => void,
    receiver: unknown,
  ): void {
    pageHook('showLoadProgress')?.(36, '(加载游戏主题文件)');
    const succeed = (theme: Theme) => {
      loadTheme(theme);
      onSuccess.call(receiver, theme);
    };
    const fail = (error: Error) => onError.call(receiver, error);
    if (this.fromSource) {
      TimerMgr.getInstance().delayFrame(1, () => succeed(this.fromSource!), null);
      return;
    }
    resources.load(
      themeUrl,
      (archive: Bytes | null) => {
        if (!archive) return fail(new Error(`${themeUrl} could not be loaded`));
        resources.release(themeUrl);
        new CfgDecoder(archive).getData<Theme>(succeed, 0, fail);
      },
      this,
      'bin',
    );
  }
}

import { loadTheme, type Theme } from '#engine';
import type { Bytes } from '#engine/assets/files';
import { resources } from '#engine/assets/ResourceLoader';
import { pageHook } from '#engine/host/page';
import { TimerMgr } from '../time/TimerMgr.ts';
import { CfgDecoder } from './CfgDecoder.ts';

/** Supplies the skins of all windows: first those of an archive that the start waits for, the others later. */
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
    const succeed = (theme: Theme) => onSuccess.call(receiver, theme);
    const { fromSource } = this;
    if (!fromSource) return read(themeUrl, succeed, error => onError.call(receiver, error));
    const give = () => {
      loadTheme(fromSource);
      succeed(fromSource);
    };
    TimerMgr.getInstance().delayFrame(1, give, null);
  }

  /** The skins that the start doesn't wait for. */
  async getOthers(themeUrl: string): Promise<void> {
    if (!this.fromSource) await new Promise<Theme>((done, failed) => read(themeUrl, done, failed));
  }
}

function read(themeUrl: string, succeed: (theme: Theme) => void, fail: (error: Error) => void): void {
  const decoded = (theme: Theme) => {
    loadTheme(theme);
    succeed(theme);
  };
  const loaded = (archive: Bytes | null) => {
    if (!archive) return fail(new Error(`${themeUrl} could not be loaded`));
    resources.release(themeUrl);
    new CfgDecoder(archive).getData<Theme>(decoded, 0, fail);
  };
  resources.load(themeUrl, loaded, null, 'bin');
}

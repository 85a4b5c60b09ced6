import { App } from '#core/App';
import { getClass } from '#core/classes';
import { MessageCenter } from '#core/ctrl/MessageCenter';
import { Log } from '#core/Log';
import { CfgDecoder } from '#core/res/CfgDecoder';
import { SingtonClass } from '#core/SingtonClass';
import { eLoadingStep } from '#core/start/eLoadingStep';
import { type Bytes, tell } from '#engine/assets/files';
import { resources } from '#engine/assets/ResourceLoader';

/** Every table by its name. Each file in `rows/` adds its own. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the rows' files
export interface Tables {}

declare module '#core/App' {
  interface Services {
    /** The configuration tables. */
    _C: ConfigUtil;
  }
}

/** The tables of the game, from its one archive. */
export class ConfigUtil extends SingtonClass {
  /** Heard on the bus, with the error: the tables could not be loaded or read. `init` tries again. */
  static readonly EVENT_ERROR = 'config_error';

  private _configs: Partial<Tables> | null = null;

  /** Starts decoding, which the loading screen is told of when it ends. Until then earlier tables stay. */
  init(): void {
    resources.load(ARCHIVE, (archive: Bytes | null) => {
      if (!archive) return this.fail(new Error(`${ARCHIVE} could not be loaded`));
      new CfgDecoder(archive).getData<Partial<Tables>>(
        tables => {
          resources.release(ARCHIVE);
          this.setTables(tables);
          Log.trace('config.cfg解压完成');
          App.getCtrl('LoadingCtrl')?.fakerLoadingCompeted(eLoadingStep.unZip);
        },
        0,
        error => this.fail(error),
      );
    });
  }

  /** A table by its name; null as long as none has been decoded, and for a table that the archive lacks. */
  find<K extends keyof Tables>(table: K): Tables[K] {
    return (this._configs?.[table] ?? null) as Tables[K];
  }

  bInited(): boolean {
    return this._configs !== null;
  }

  get tables(): Partial<Tables> | null {
    return this._configs;
  }

  /** Serves these tables from now on, and has the helpers build their lookups from them. */
  setTables(tables: Partial<Tables>): void {
    this._configs = tables;
    this.initHelpers();
  }

  /** Again when more of them have come. */
  initHelpers(): void {
    if (!this._configs) return;
    for (const [name, method] of INITIALIZERS) {
      // Features that are not built yet look nothing up.
      const helper = getClass(name) as unknown as Record<string, (() => void) | undefined> | undefined;
      tell(() => helper?.[method]?.());
    }
  }

  private fail(error: Error): void {
    // The next try shall not find the same bytes.
    resources.release(ARCHIVE);
    console.error(error);
    MessageCenter.getInstance().dispatch(ConfigUtil.EVENT_ERROR, error);
  }
}

/** A table by its name, as `App._C` finds it. */
export function table<K extends keyof Tables>(name: K): Tables[K] {
  return ConfigUtil.getInstance().find(name);
}

/** Something built from the tables when it is first asked for, and again after a re-login has replaced them. */
export function derived<T>(build: () => T): () => T {
  let source: object | null = null;
  let value: T;
  return () => {
    const tables = ConfigUtil.getInstance().tables;
    if (!tables) return build();
    if (source !== tables) value = build();
    source = tables;
    return value;
  };
}

const ARCHIVE = 'config_cfg';

/** Some read what those before them have built. */
const INITIALIZERS: readonly (readonly [helper: string, method: string])[] = [
  ['ClosetConfHelp', 'initClothesConf'],
  ['ClothesMakeConfHelp', 'initConf'],
  ['CreateRoleConfHelp', 'initConf'],
  ['BusinessConfHelp', 'initConf'],
  ['ScheduleConfHelp', 'initConf'],
  ['DialogueConfHelp', 'initConf'],
  ['GiftGameAwardConfHelp', 'initConf'],
  ['GuideConfHelp', 'initConf'],
  ['GuardHeartConfHelp', 'initCardSkillMapping'],
  ['ClothingDecomposeConfHelp', 'initMap'],
  ['PlotConfHelp', 'initMap'],
  ['FetterConfHelp', 'initMap'],
  ['IllustratedConfHelp', 'initIllustratedConf'],
];

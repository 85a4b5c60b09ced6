import type { VersionController } from '#engine/assets/ResourceLoader';

/** Versions by path. */
type Versions = Record<string, number | string>;

declare module '#core/AppVars' {
  interface LaunchParams {
    /** Stands before the address of every resource. */
    res?: string;
    /** Only with a number here do addresses hold versions. */
    v?: number | string;
  }
}

declare global {
  /** The page's versions. */
  var verData: Versions | undefined;
  /** What the native shell tells about its packed and updated files. */
  var versionInfo: { debug?: boolean; pf?: string; locales?: string[]; versions?: Versions } | undefined;
}

/** The addresses of resources in a web page: "<res><version>/<path>". */
export class ResVer implements VersionController {
  private versions: Versions = {};

  init(): void {
    this.versions = globalThis.verData ?? {};
  }

  getVirtualUrl(url: string): string {
    const { res = '', v } = globalThis.AppVars ?? {};
    return Number.isNaN(Number.parseFloat(String(v))) ? res + url : `${res}${this.versions[url] ?? 0}/${url}`;
  }
}

/** The addresses in the native shell: files packed with the app as they are, others by their version. */
export class ResVerNative implements VersionController {
  private versions: Versions = {};
  private locales = new Set<string>();

  init(): void {
    this.versions = globalThis.versionInfo?.versions ?? {};
    this.locales = new Set(globalThis.versionInfo?.locales);
  }

  getVirtualUrl(url: string): string {
    if (globalThis.versionInfo?.debug || this.locales.has(url)) return url;
    return `${this.versions[url] ?? 0}/${url}`;
  }
}

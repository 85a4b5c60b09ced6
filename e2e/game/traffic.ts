import type { CDPSession, Page } from 'playwright-core';

/** What a phone is given: the speed of its processor, and of its network. */
const SLOWER = 4;
const MOBILE = { latency: 70, downloadThroughput: 10e6 / 8, uploadThroughput: 3e6 / 8 };

/** Music waits until nobody else does. */
export const NOT_SOUND = /^(?!.*\/sound\/)/;

/** Milliseconds. */
const PATIENCE = 30_000;

/** What a page downloads, as it travels: texts packed, and without what the browser has kept. */
export class Traffic {
  private files = new Map<string, { url: string; bytes: number }>();
  /** Asked for and not there yet. */
  private readonly open = new Set<string>();

  static async of(page: Page): Promise<Traffic> {
    const session = await page.context().newCDPSession(page);
    await session.send('Network.enable');
    return new Traffic(page, session);
  }

  private constructor(
    private readonly page: Page,
    private readonly session: CDPSession,
  ) {
    const kept = new Set<string>();
    session.on('Network.requestWillBeSent', ({ requestId, type }) => {
      // Of what the page before has asked for nobody hears any more.
      if (type === 'Document') this.open.clear();
      this.open.add(requestId);
    });
    session.on('Network.loadingFailed', ({ requestId }) => this.open.delete(requestId));
    session.on('Network.requestServedFromCache', ({ requestId }) => kept.add(requestId));
    session.on('Network.responseReceived', ({ requestId, response: { url, fromDiskCache, fromPrefetchCache } }) => {
      if (fromDiskCache || fromPrefetchCache || kept.has(requestId) || !url.startsWith('http')) return;
      // Browsers ask for it when they show a file that is no page.
      if (url.endsWith('/favicon.ico')) return;
      this.files.set(requestId, { url, bytes: 0 });
    });
    session.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
      this.open.delete(requestId);
      const file = this.files.get(requestId);
      if (file) file.bytes = encodedDataLength;
    });
  }

  /** Makes a slow phone on a mobile network of the page. */
  async slowDown(): Promise<void> {
    await this.session.send('Network.emulateNetworkConditions', { offline: false, ...MOBILE });
    await this.session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  }

  /**
   * Waits until nothing has been on its way for so many frames: a busy machine draws few, and asks late. Not for ever: the
   * browser may not tell of each request's end.
   */
  async rests(frames = 20): Promise<void> {
    const deadline = performance.now() + PATIENCE;
    let idle = 0;
    while (idle < frames && performance.now() < deadline) {
      await this.page.evaluate(() => new Promise(requestAnimationFrame));
      idle = this.open.size ? 0 : idle + 1;
    }
  }

  /** Forgets what has come until now. */
  reset(): void {
    this.files = new Map();
  }

  get requests(): string[] {
    return [...this.files.values()].map(({ url }) => url);
  }

  kilobytes(pattern = /./): number {
    return [...this.files.values()].reduce((sum, { url, bytes }) => sum + (pattern.test(url) ? bytes / 1000 : 0), 0);
  }
}

import { gzipSync } from 'node:zlib';
import type { Bench } from '#tools/bench';
import { GameInBrowser } from './game/openGame.ts';

/** How long, and how much, until the player can log in. Texts count as web servers send them: packed. */
export const figures: Bench['figures'] = async () => {
  const game = await GameInBrowser.start({ minify: true });
  try {
    // Any file: the page comes when somebody looks at what it loads.
    const tab = await game.open({ query: 'default.res.json' });
    const files = new Map<string, number>();
    const read: Promise<unknown>[] = [];
    tab.page.on('response', response => {
      const size = response.body().then(
        body =>
          files.set(
            response.url(),
            /\.(png|jpg|ttf|mp3|cfg|bin)$/.test(response.url()) ? body.length : gzipSync(body).length,
          ),
        () => {},
      );
      read.push(size);
    });
    const began = performance.now();
    await tab.page.goto(game.site.url);
    await tab.sees('LoginView');
    const time = performance.now() - began;
    await Promise.all(read);
    const kilobytes = (pattern: RegExp) =>
      [...files].reduce((sum, [url, bytes]) => sum + (pattern.test(url) ? bytes / 1000 : 0), 0);
    return [
      { name: 'from the page to the login screen, ms', value: time },
      { name: 'downloaded until then, KB', value: kilobytes(/./), most: 3000 },
      { name: 'of it the client’s script, KB', value: kilobytes(/\.js$/), most: 450 },
    ];
  } finally {
    await game.close();
  }
};

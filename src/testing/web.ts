import { vi } from 'vitest';
import type { Game } from '#server/Game';
import { webPages } from '#server/web/pages';

/** The web back end answers in the same process; other addresses don't exist. */
export function webInProcess(game: Game): void {
  const pages = webPages(game, { web: 0, reports: 0, socket: 0 });
  vi.stubGlobal('fetch', async (address: string | URL) => {
    const text = await pages(new URL(address));
    return new Response(text ?? '', { status: text === undefined ? 404 : 200 });
  });
}

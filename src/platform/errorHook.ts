import { App } from '#core/App';
import { findClass } from '#core/findClass';
import { onTopLevelError, type TopLevelError } from '#engine/host/errors';
import { showAlert } from '#engine/host/page';

/** The files of the client's own script; see the names that vite.config.ts gives them. */
const OWN_CODE = /^(main|town|windows-\w+)\.js$/;

/** The last error that nobody caught, as it was. */
export let lastError = '';

/** Those that the player has seen: one in drawing comes with every frame. */
const told = new Set<string>();

/** Reports errors of the client's own code to the operator, and shows them to the player: each once. */
export function hookErrors(): void {
  onTopLevelError(error => {
    lastError = error.stack || `${error.message} (${error.source}:${error.line}:${error.column})`;
    const text = shorten(lastError);
    if (!isOwn(error) || App.DeviceUtils.isLocation || told.has(text)) return;
    told.add(text);
    findClass('Reporter')?.error(text);
    showAlert(text);
  });
}

/** It was thrown there; packages that the client calls have a file of their own. */
function isOwn({ stack, source }: TopLevelError): boolean {
  const [, file = ''] = /([^/\s(]+\.js)\b/.exec(stack || source) ?? [];
  return OWN_CODE.test(file);
}

/** Of each place in parentheses only the last folder, the file, the line and the column stay. */
function shorten(text: string): string {
  return text.replace(/\(([^()\s]+)\)/g, (_, place: string) => `(/${place.split('/').slice(-2).join('/')})`);
}

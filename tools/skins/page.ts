import { loadTheme, type Theme } from '#engine/skin/theme';

// Runs in the page while developing.
import.meta.hot?.on('skins:changed', (theme: Theme) => {
  loadTheme(theme);
  const event = new CustomEvent('skinschange', { cancelable: true, detail: Object.keys(theme) });
  if (dispatchEvent(event)) location.reload();
});

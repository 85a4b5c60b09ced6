import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { loadThemeLater } from '#engine/skin/theme';

// Every test file starts with this, and few need it.
loadThemeLater(() => JSON.parse(readFileSync(join(import.meta.dirname, '../../.build/skins.json'), 'utf8')));

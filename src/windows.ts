import type { FeatureModule } from './assemble.ts';

/** The windows of all features, which make one later part of the script. */
export const windows = import.meta.glob<FeatureModule>('./game/module/*/windows.ts', { eager: true });

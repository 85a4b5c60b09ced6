import type { FeatureModule, ServicesModule } from './assemble.ts';

// What the town is made of: the features, and whatever they and their windows share.
export const services = import.meta.glob<ServicesModule>('./{common,game}/**/services.ts', { eager: true });
export const features = import.meta.glob<FeatureModule>('./game/module/*/index.ts', { eager: true });
// These register themselves.
import.meta.glob(['./{config,avatar,common}/**/*.ts', '!./**/*.{test,bench}.ts', '!./**/testing/*'], { eager: true });

import type { FeatureModule } from '../assemble.ts';

// With all whose pages and rows stand in windows of other features: the next files wait for this one.
export default import.meta.glob<FeatureModule>('../game/module/{[a-c]*,guardHeart,guestItem}/windows.ts', {
  eager: true,
});

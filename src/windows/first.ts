import type { FeatureModule } from '../assemble.ts';

// Those that show themselves when the player comes in, be it for the first time. The other files here have the rest, by the
// first letters of the features: each file is one request.
export default import.meta.glob<FeatureModule>('../game/module/{mainUI,scene,dressUp,login,dialogue}/windows.ts', {
  eager: true,
});

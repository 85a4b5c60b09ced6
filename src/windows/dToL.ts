import type { FeatureModule } from '../assemble.ts';

export default import.meta.glob<FeatureModule>(
  [
    '../game/module/[d-l]*/windows.ts',
    '!../game/module/{mainUI,scene,dressUp,login,dialogue,guardHeart,guestItem}/windows.ts',
  ],
  { eager: true },
);

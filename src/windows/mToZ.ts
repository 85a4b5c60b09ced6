import type { FeatureModule } from '../assemble.ts';

export default import.meta.glob<FeatureModule>(
  ['../game/module/[m-z]*/windows.ts', '!../game/module/{mainUI,scene,dressUp,login,dialogue}/windows.ts'],
  { eager: true },
);

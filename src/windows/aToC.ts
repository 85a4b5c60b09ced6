import type { FeatureModule } from '../assemble.ts';

export default import.meta.glob<FeatureModule>(
  ['../game/module/[a-c]*/windows.ts', '!../game/module/{mainUI,scene,dressUp,login,dialogue}/windows.ts'],
  { eager: true },
);

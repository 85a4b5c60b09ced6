import { WallowMgr } from './WallowMgr.ts';

export const wallowServices = { WallowMgr: () => WallowMgr.getInstance() };

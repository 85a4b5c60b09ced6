import { GmMgr } from './GmMgr.ts';

export const gmServices = { GmMgr: () => GmMgr.getInstance() };

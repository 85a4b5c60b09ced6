import { C, lin } from './svg.ts';

/** The colours of emblems: light above, deep below. */
export const pink = lin([C.blush[300], C.blush[500]]);
export const rose = C.blush[600];
export const pale = lin([C.blush[50], C.blush[200]]);
export const gold = lin([C.gold[200], C.gold[400]]);
export const bronze = C.gold[500];
export const mint = lin([C.mint[200], C.mint[400]]);
export const sky = lin([C.sky[100], C.sky[300]]);

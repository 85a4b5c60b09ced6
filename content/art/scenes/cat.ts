import { C, circle, lin, line, oval, path } from '../kit/svg.ts';

/** The orange cat of the bookshop, in parts that move by themselves. It sits with its feet at 0 and is 50 high. */

const FUR = lin(['#F6BE8A', '#E89A5E']);
const STRIPE = '#D07F47';
const white = C.white;

export const catBody = () =>
  path('M-15 0Q-19-20-8-31Q4-36 11-26Q19-14 16 0Z', FUR) +
  path('M-5 0Q-9-15-3-24Q6-22 7 0Z', white, { opacity: 0.85 }) +
  line('M-15-14Q-11-15-10-12M-14-8Q-10-9-9-6M15-15Q11-16 10-13M16-8Q12-9 11-6', STRIPE, 2.4) +
  oval(-5, -2, 5, 3, '#F6BE8A') +
  oval(6, -2, 5, 3, '#F6BE8A');

/** Its neck at 0. */
export const catHead = () =>
  path('M-13-9L-12-24L-3-17ZM13-9L12-24L3-17Z', '#E89A5E') +
  path('M-10-13L-10-20L-5-16ZM10-13L10-20L5-16Z', C.blush[300]) +
  oval(0, -7, 14.5, 11.5, FUR) +
  oval(0, -2.5, 7, 5, white, { opacity: 0.9 }) +
  line('M0-18V-13M-4-17.5V-14M4-17.5V-14', STRIPE, 2) +
  line('M-9-8Q-6.5-10.5-4-8M4-8Q6.5-10.5 9-8', C.plum[900], 1.8) +
  path('M-2-5.5H2L0-3Z', C.blush[500]) +
  line('M0-3Q-2-0.5-4-1.5M0-3Q2-0.5 4-1.5', C.plum[700], 1.2) +
  circle(-10, -4, 2.6, C.blush[300], { opacity: 0.7 }) +
  circle(10, -4, 2.6, C.blush[300], { opacity: 0.7 });

/** It grows out of the body at 0. */
export const catTail = () =>
  line('M0 0Q16 0 17-12Q18-22 10-24', '#E89A5E', 6.5) +
  line('M13-21.5L10-24', white, 6.5) +
  line('M14-4L18-7M15-13L19-13', STRIPE, 2);

export const butterflyWing = (tone: string) => path('M0 0Q3-13 12-11Q15-3 5 0Q11 3 8 8Q2 9 0 2Z', tone);

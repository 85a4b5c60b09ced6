import { C, mix, multiply } from '../kit/svg.ts';

/** The time of day: how it colours things, and what shines by itself. */
export interface Light {
  /** A colour as this light shows it. */
  t: (tone: string) => string;
  sky: [string, string, string, string];
  haze: string;
  cloud: string;
  /** Panes, and what lies behind a shop's window. */
  glass: [string, string];
  room: [string, string];
  /** Lamps and windows are on. */
  lit: boolean;
}

export const DAY: Light = {
  t: tone => tone,
  sky: ['#A9D8F0', '#D6ECF4', '#FDEFE6', '#FFE3DA'],
  haze: '#F3E6EA',
  cloud: C.white,
  glass: ['#CFE8F3', '#EAF5F8'],
  room: ['#F6E8DC', '#E9D3C4'],
  lit: false,
};

/** Somebody is at home, and has lit a lamp. */
export const AT_HOME = { glass: ['#FFE9B0', '#FFD08E'], room: ['#FFE9BF', '#F7BE86'] } satisfies Partial<Light>;

export const NIGHT: Light = {
  t: tone => mix(multiply(tone, '#9C90C8'), '#3A3472', 0.24),
  sky: ['#20204F', '#3D3776', '#79578F', '#C98898'],
  haze: '#6C5590',
  cloud: '#8E78B0',
  glass: ['#FFE3A6', '#FFC890'],
  room: AT_HOME.room,
  lit: true,
};

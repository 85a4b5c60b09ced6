import type { Sound } from '../../types.ts';
import { type InstrumentName, tone } from './instruments.ts';

/** One instrument's part. */
interface Voice {
  instrument: InstrumentName;
  /**
   * Symbols of equal length: a note ("C5", "F#4"), several at once ("C4+E4+G4"), "." to hold the last one, "-" for
   * silence. Bars are marked with "|" for the eye.
   */
  notes: string;
  /** Symbols a beat. */
  grid: number;
  /** 0 to 1. */
  volume: number;
}

interface Score {
  /** Beats a minute. */
  tempo: number;
  voices: Voice[];
  /** How much of the room is heard, 0 to 1. */
  room?: number;
}

export function play({ tempo, voices, room = 0.25 }: Score): Sound {
  const parts = voices.map(voice => ({ ...voice, events: read(voice, 60 / tempo) }));
  const length = parts[0]!.events.end;
  const odd = parts.findIndex(part => Math.abs(part.events.end - length) > 0.001);
  if (odd > 0) throw new Error(`voice ${odd + 1} ends at ${parts[odd]!.events.end} s, the first one at ${length} s`);
  return {
    length,
    render(rate) {
      const samples = new Float32Array(Math.ceil((length + TAIL) * rate));
      for (const { instrument, volume, events } of parts)
        for (const { start, seconds, frequency, loud } of events.list)
          mix(samples, tone(instrument, frequency, seconds, rate), Math.round(start * rate), volume * loud);
      reverberate(samples, room, rate);
      return finish(samples);
    },
  };
}

const TAIL = 3;

interface Event {
  start: number;
  seconds: number;
  frequency: number;
  loud: number;
}

function read({ notes, grid }: Voice, beat: number): { list: Event[]; end: number } {
  const symbols = notes.split(/[\s|]+/).filter(Boolean);
  const step = beat / grid;
  const list: Event[] = [];
  let sounding: Event[] = [];
  symbols.forEach((symbol, i) => {
    if (symbol === '.') for (const event of sounding) event.seconds += step;
    else if (symbol === '-') sounding = [];
    else {
      // The first note of a beat is a little stronger; nobody plays exactly on time.
      const loud = i % (grid * 2) === 0 ? 1 : i % grid === 0 ? 0.9 : 0.8;
      const start = i * step + ((i * 7919) % 13) * 0.0007;
      sounding = symbol
        .split('+')
        .map((name, k) => ({ start: start + k * 0.008, seconds: step, frequency: pitch(name), loud }));
      list.push(...sounding);
    }
  });
  return { list, end: symbols.length * step };
}

const SEMITONES = { C: -9, D: -7, E: -5, F: -4, G: -2, A: 0, B: 2 } as Record<string, number>;

function pitch(name: string): number {
  const [, letter, sharp, octave] = /^([A-G])([#b]?)(\d)$/.exec(name) ?? [];
  if (!letter) throw new Error(`"${name}" is no note`);
  const semitone = SEMITONES[letter]! + (sharp === '#' ? 1 : sharp === 'b' ? -1 : 0);
  return 440 * 2 ** (Number(octave) - 4 + semitone / 12);
}

export function mix(target: Float32Array, source: Float32Array, at: number, volume: number) {
  const end = Math.min(source.length, target.length - at);
  for (let i = 0; i < end; i++) target[at + i]! += source[i]! * volume;
}

/** Four echoes that feed themselves: a small, warm room. */
function reverberate(samples: Float32Array, amount: number, rate: number) {
  if (!amount) return;
  const wet = new Float32Array(samples.length);
  for (const [seconds, feed] of [
    [0.0297, 0.78],
    [0.0371, 0.76],
    [0.0411, 0.74],
    [0.0437, 0.72],
  ] as const) {
    // biome-ignore format: a table
    const line = new Float32Array(Math.round(seconds * rate));
    let soft = 0;
    for (let i = 0, k = 0; i < samples.length; i++, k = (k + 1) % line.length) {
      const out = line[k]!;
      soft += (out - soft) * 0.45;
      line[k] = samples[i]! + soft * feed;
      wet[i]! += out;
    }
  }
  for (let i = 0; i < samples.length; i++) samples[i]! += wet[i]! * amount * 0.25;
}

/** As loud as it may be, without the silence at its end. */
export function finish(samples: Float32Array, peak = 0.8): Float32Array {
  let highest = 0;
  for (const sample of samples) highest = Math.max(highest, Math.abs(sample));
  if (!highest) return samples;
  let end = samples.length;
  while (end > 1 && Math.abs(samples[end - 1]!) < highest * 0.001) end--;
  return samples.subarray(0, end).map(sample => (sample / highest) * peak);
}

/** Small synthetic instruments: each note is a handful of partials that die away. */
interface Instrument {
  /** Frequency as a multiple of the note's, loudness, and how fast it dies away: seconds to a third. */
  partials: [ratio: number, level: number, fall: number][];
  /** Seconds until it is at its loudest. */
  attack: number;
  /** Longest sound of a note, in seconds. */
  ring: number;
}

const INSTRUMENTS = {
  piano: {
    partials: [[1, 1, 0.9], [2.001, 0.42, 0.6], [3.004, 0.16, 0.42], [4.01, 0.09, 0.3], [5.02, 0.04, 0.2], [7.05, 0.02, 0.1]],
    attack: 0.006,
    ring: 2.6,
  },
  musicBox: { partials: [[1, 1, 0.7], [3.01, 0.22, 0.22], [5.42, 0.12, 0.09], [8.9, 0.05, 0.04]], attack: 0.002, ring: 2 },
  bell: { partials: [[1, 1, 1.2], [2.76, 0.5, 0.6], [5.4, 0.25, 0.3], [8.93, 0.12, 0.14]], attack: 0.002, ring: 3 },
  /** Plucked and short. */
  pluck: { partials: [[1, 1, 0.16], [2, 0.5, 0.1], [3, 0.3, 0.07], [4, 0.16, 0.05]], attack: 0.003, ring: 0.7 },
  /** Soft strings behind the others. */
  strings: {
    partials: [[0.998, 0.5, 9], [1.003, 0.5, 9], [2.004, 0.2, 9], [2.997, 0.1, 9], [4.01, 0.04, 9]],
    attack: 0.5,
    ring: 6,
  },
  bass: { partials: [[1, 1, 0.7], [2, 0.35, 0.4], [3, 0.1, 0.2]], attack: 0.01, ring: 1.6 },
} satisfies Record<string, Instrument>; // biome-ignore format: partials read as a table
export type InstrumentName = keyof typeof INSTRUMENTS;

const made = new Map<string, Float32Array>();

/** One note, at most `seconds` long; the same note is made once. */
export function tone(name: InstrumentName, frequency: number, seconds: number, rate: number): Float32Array {
  const { partials, attack, ring }: Instrument = INSTRUMENTS[name];
  const length = Math.min(ring, seconds + RELEASE);
  const key = `${name} ${frequency} ${length} ${rate}`;
  const known = made.get(key);
  if (known) return known;
  const samples = new Float32Array(Math.ceil(length * rate));
  for (const [ratio, level, fall] of partials) {
    const turn = (2 * Math.PI * frequency * ratio) / rate;
    if (turn > Math.PI * 0.9) continue;
    // High notes die faster, as strings do.
    const decay = Math.exp(-1.1 / (fall * rate * Math.min(2, (440 / frequency) ** 0.35)));
    let [sin, cos, loud] = [0, 1, level];
    const [stepSin, stepCos] = [Math.sin(turn), Math.cos(turn)];
    for (let i = 0; i < samples.length; i++) {
      samples[i]! += sin * loud;
      [sin, cos] = [sin * stepCos + cos * stepSin, cos * stepCos - sin * stepSin];
      loud *= decay;
    }
  }
  const [rise, release] = [attack * rate, Math.min(RELEASE, length / 2) * rate];
  for (let i = 0; i < samples.length; i++)
    samples[i]! *= Math.min(1, i / rise) * Math.min(1, (samples.length - i) / release);
  made.set(key, samples);
  return samples;
}

/** A note that ends is let go, not cut. */
const RELEASE = 0.35;

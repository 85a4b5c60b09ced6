const NAMES = ['C', 'C#', 'D', 'D#', 'E', 'F', 'F#', 'G', 'G#', 'A', 'A#', 'B'];
const INTERVALS: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  '7': [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  sus4: [0, 5, 7],
  add9: [0, 4, 7, 14],
};

/**
 * Writes an accompaniment: every chord is played in the same figure. A figure lists steps of the chord's ladder, 0 for
 * the bass, 1 and up for the chord's tones from middle register upwards, "." to hold and "-" for silence.
 */
export function figure(chords: string, steps: string): string {
  return chords
    .split(/[\s|]+/)
    .filter(Boolean)
    .map(chord => {
      const ladder = ladderOf(chord);
      const play = (step: string) => step.split('+').map(one => ladder[Number(one)]!).join('+'); // biome-ignore format: short
      return steps.split(' ').map(step => (step === '.' || step === '-' ? step : play(step))).join(' '); // biome-ignore format: short
    })
    .join(' | ');
}

function ladderOf(chord: string): string[] {
  const [, root, kind, , bass] = /^([A-G][#b]?)([^/]*)(\/([A-G][#b]?))?$/.exec(chord) ?? [];
  const intervals = INTERVALS[kind ?? '?'];
  if (!root || !intervals) throw new Error(`"${chord}" is no chord`);
  const low = semitone(bass ?? root);
  const tones = new Set(intervals.map(interval => (semitone(root) + interval) % 12));
  const ladder = [name(low + (low < 4 ? 36 : 24))];
  for (let key = 43; ladder.length < 9; key++) if (tones.has(key % 12)) ladder.push(name(key));
  return ladder;
}

/** Keys count from C0. */
const semitone = (note: string) => NAMES.indexOf(note[0]!) + (note[1] === '#' ? 1 : note[1] === 'b' ? -1 : 0);
const name = (key: number) => `${NAMES[key % 12]}${Math.floor(key / 12)}`;

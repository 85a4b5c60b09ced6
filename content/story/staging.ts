import type { DialogueConf, DialogueNext } from '#config/rows/dialogue';
import type { Mood } from '../art/heroine/face.ts';
import { DARK, type Line, type Script, Voice } from './script.ts';

/** What the game calls the things that scripts name. */
export interface Names {
  /** The skeletons of people. */
  people: Record<string, string>;
  places: Record<string, string>;
  /** Full pictures by what their descriptions begin with. */
  pictures: Record<string, string>;
}

/** The player herself, and her name. */
const HER = '$$';
const LEFT = 0;
const RIGHT = 1;
const Box = { said: 1, told: 2, thought: 4, shouted: 5 } as const;

type Rows = Record<number, DialogueConf>;

/**
 * Puts a script on the stage, each line a step: who stands where, with which face, and how everything comes and goes.
 * `named` is the first step at which she has a name.
 */
export function stage({ lines }: Script, id: number, names: Names, named = 1): Rows {
  const next = waysOf(lines, id);
  const scene = new Scene(lines, names.people);
  const rows = lines.map((line, i): DialogueConf => {
    const { who, text, shakes, place, picture } = line;
    const isHer = who === Voice.her || who === Voice.thought;
    const drawn = Object.keys(names.pictures).find(start => picture?.startsWith(start));
    return {
      id,
      step: i + 1,
      ...scene.enter(i),
      name: isHer ? (i + 1 < named ? Voice.her : HER) : who === Voice.narrator ? '' : who,
      str: text,
      strType: boxOf(line),
      icon: place === DARK ? 'blankScreen' : place ? names.places[place]! : '',
      illustration: drawn ? names.pictures[drawn]! : '',
      effectPic: '',
      next: next(line),
      ...(place && { sceneInEff: { eff: 'fadeIn' } }),
      ...(drawn && { illustrationOutEff: { eff: 'fadeOut' } }),
      ...(who === Voice.narrator && shakes && { dailogInEff: { eff: 'shakeEff' } }),
    };
  });
  move(rows);
  return byStep(rows);
}

/** A talk on the screen of somebody whom she visits: he stands there already, and she is heard only. */
export function stageChat({ lines }: Script, id: number, names: Names): Rows {
  const next = waysOf(lines, id);
  let mood: Mood = 'idle';
  const rows = lines.map((line, i): DialogueConf => {
    mood = line.mood && line.who !== Voice.her ? line.mood : mood;
    const isHer = line.who === Voice.her;
    const him = names.people[lines.find(({ who }) => who in names.people)!.who]!;
    return {
      id,
      step: i + 1,
      pic: [skeleton(him), HER],
      face: [mood, ''],
      picType: isHer ? 2 : 1,
      picFilters: 0,
      name: isHer ? HER : line.who,
      nameType: isHer ? 2 : 1,
      str: line.text,
      strType: Box.said,
      icon: line.place ? names.places[line.place]! : '',
      illustration: '',
      effectPic: '',
      next: next(line),
    };
  });
  return byStep(rows);
}

const byStep = (rows: readonly DialogueConf[]): Rows => Object.fromEntries(rows.map(row => [row.step, row]));
const skeleton = (name: string) => (name && name !== HER ? `dragon_${name}` : name);

function waysOf(lines: readonly Line[], id: number): (line: Line) => DialogueNext[] {
  const steps = new Map(lines.flatMap(({ marks }, i) => marks.map(mark => [mark, i + 1] as const)));
  return ({ choices, goesTo }) => {
    if (choices.length) return choices.map(({ label, to }) => [id, steps.get(to)!, label]);
    return goesTo ? [[id, steps.get(goesTo)!]] : [];
  };
}

function boxOf({ who, shakes }: Line): DialogueConf['strType'] {
  if (who === Voice.narrator) return Box.told;
  if (who === Voice.thought) return Box.thought;
  return shakes ? Box.shouted : Box.said;
}

/** How the stage looks at a line. */
interface Look {
  standing: [left: string, right: string];
  moods: Record<string, Mood>;
  /** The faces that the game has been told, and keeps. */
  told: [left: string, right: string];
  /** Who has spoken, the latest first. */
  speakers: string[];
}

/**
 * She stands left. Whoever else speaks takes the right; when others talk among themselves, the second takes her place
 * until she speaks again, and a third that of whoever has been silent longer. The dark moves nobody.
 */
class Scene {
  private look: Look = { standing: [HER, ''], moods: {}, told: ['idle', ''], speakers: [] };
  private isDark = false;
  /** The look where the story parts, by the names of the places that it leads to. */
  private readonly ways = new Map<string, Look>();

  constructor(
    private readonly lines: readonly Line[],
    private readonly people: Record<string, string>,
  ) {}

  enter(index: number): Pick<DialogueConf, 'pic' | 'face' | 'picType' | 'picFilters' | 'nameType'> {
    const line = this.lines[index]!;
    const before = this.lines[index - 1];
    const way = line.marks.map(mark => this.ways.get(mark)).find(look => look);
    if (way && (before?.choices.length || before?.goesTo)) this.look = structuredClone(way);
    if (line.place) this.isDark = line.place === DARK;
    const speaker = this.speakerOf(line);
    if (speaker) this.give(speaker, index);
    const { standing, moods } = this.look;
    if (line.mood) moods[speaker ?? HER] = line.mood;

    const side = speaker ? standing.indexOf(speaker) : -1;
    const face = this.faces(side === RIGHT ? RIGHT : LEFT);
    for (const { to } of [...line.choices, { to: line.goesTo ?? '' }]) {
      if (!this.ways.has(to)) this.ways.set(to, structuredClone(this.look));
    }
    return {
      pic: [skeleton(standing[LEFT]), skeleton(standing[RIGHT])],
      face,
      picType: this.isDark ? 0 : side === RIGHT ? 2 : 1,
      picFilters: 0,
      nameType: side === RIGHT ? 2 : side === LEFT ? 1 : 0,
    };
  }

  private speakerOf({ who }: Line): string | undefined {
    return who === Voice.her ? HER : this.people[who];
  }

  private give(speaker: string, index: number): void {
    const { standing, speakers } = this.look;
    if (!standing.includes(speaker)) {
      const side = this.sideFor(speaker, index);
      standing[side] = speaker;
      this.look.told[side] = 'idle';
    }
    this.look.speakers = [speaker, ...speakers.filter(other => other !== speaker)];
  }

  private sideFor(speaker: string, index: number): typeof LEFT | typeof RIGHT {
    const { standing, speakers } = this.look;
    if (speaker === HER) return LEFT;
    if (!standing[RIGHT] || speakers[0] === HER) return RIGHT;
    if (standing[LEFT] !== HER)
      return speakers.indexOf(standing[LEFT]) > speakers.indexOf(standing[RIGHT]) ? LEFT : RIGHT;
    return this.comesToHer(speaker, index) ? RIGHT : LEFT;
  }

  /** He says something, and nobody but her answers before he goes on. */
  private comesToHer(speaker: string, index: number): boolean {
    const voices = this.lines.slice(index).map(line => (line.who === Voice.thought ? HER : this.speakerOf(line)));
    const turns = voices.filter(voice => voice).filter((voice, i, all) => voice !== all[i - 1]);
    return turns[1] === HER && (turns[2] ?? speaker) === speaker;
  }

  /** Only what has changed: after a choice, everybody keeps the face that it gave him. The game notes the speaker's. */
  private faces(speaking: typeof LEFT | typeof RIGHT): [string, string] {
    const { standing, moods, told } = this.look;
    const wanted = standing.map(who => moods[who] ?? 'idle');
    const face = wanted.map((mood, side) => (mood === told[side] || !standing[side] ? '' : mood)) as [string, string];
    if (!this.isDark) told[speaking] = wanted[speaking]!;
    return face;
  }
}

/** Lets people come and go between one line and the next. */
function move(rows: readonly DialogueConf[]): void {
  const seen = (row: DialogueConf | undefined) => (row?.picType ? row.pic : ['', '']);
  const comes = new Map<DialogueConf, Set<number>>();
  const note = (row: DialogueConf, side: number) => comes.set(row, (comes.get(row) ?? new Set()).add(side));
  const between = (before: DialogueConf | undefined, after: DialogueConf) => {
    const changed = [LEFT, RIGHT].filter(side => seen(before)[side] !== seen(after)[side]);
    for (const side of changed) if (seen(after)[side]) note(after, side);
    return changed.filter(side => seen(before)[side]);
  };
  if (rows[0]) between(undefined, rows[0]);
  for (const row of rows) {
    const following = row.next.length
      ? row.next.map(([, step]) => rows[step - 1]!)
      : rows.slice(row.step, row.step + 1);
    const goes = new Set(following.flatMap(after => between(row, after)));
    if (goes.size) row.roleOutEff = { eff: `go${sidesOf(goes)}` };
  }
  for (const [row, sides] of comes) row.roleInEff = { eff: `come${sidesOf(sides)}` };
}

function sidesOf(sides: ReadonlySet<number>): string {
  return sides.size > 1 ? 'Both' : sides.has(LEFT) ? 'Left' : 'Right';
}

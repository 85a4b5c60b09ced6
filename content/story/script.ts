import type { Mood } from '../art/heroine/face.ts';

/** A script as its writer means it; `README.md` tells of the form. */
export interface Script {
  number: number;
  /** People who talk with her alone, without a scene. */
  isChat: boolean;
  lines: Line[];
}

/** Something that is said or told, with all that belongs to it. */
export interface Line {
  /** A name, or one of `Voice`. */
  who: string;
  mood?: Mood;
  text: string;
  shakes: boolean;
  /** It begins in another place, or in the dark. */
  place?: string;
  /** What a full picture shows meanwhile. */
  picture?: string;
  /** The names of the places in the script that are here. */
  marks: string[];
  /** What the player may answer, and where that leads. */
  choices: { label: string; to: string }[];
  /** Where the story goes on; the next line when nothing is said. */
  goesTo?: string;
}

export const Voice = { her: '我', thought: '我想', narrator: '旁白', unseen: '？？？' } as const;
export const DARK = '黑屏';

/** What a file says of a section of the story, in titles and comments. */
export interface Note {
  name: string;
  description?: string;
  tip?: string;
}

/** Everybody and everything that a script may name. */
export interface Known {
  people: readonly string[];
  places: readonly string[];
  /** What the descriptions of full pictures begin with. */
  pictures: readonly string[];
}

export const MOODS: Record<string, Mood> = {
  平静: 'idle',
  开心: 'happy',
  难过: 'beishang',
  生气: 'fennu',
  害羞: 'haixuan',
};
const NOTES: Record<string, keyof Note> = { 名字: 'name', 描述: 'description', 提示: 'tip' };
const TITLE = /^(\d+) (.+)$/;
const CHAT = '闲聊';
const LONGEST = { line: 40, choice: 14 };

/** Reads a file of scripts. One that holds mistakes is refused with all of them, each with its line. */
export function readScripts(file: string, text: string, known: Known): { scripts: Script[]; notes: Map<number, Note> } {
  const reader = new Reader(known);
  text.split('\n').forEach((line, i) => {
    reader.at = i + 1;
    reader.read(line.trim());
  });
  reader.endScript();
  if (reader.mistakes.length) throw new Error(reader.mistakes.map(mistake => `${file}:${mistake}`).join('\n'));
  return { scripts: reader.scripts, notes: reader.notes };
}

class Reader {
  readonly scripts: Script[] = [];
  readonly notes = new Map<number, Note>();
  readonly mistakes: string[] = [];
  /** The line of the file. */
  at = 0;

  private script: Script | null = null;
  /** What the comments above the next script say. */
  private note: Partial<Note> = {};
  private isChat = false;
  /** What belongs to the next line that is said. */
  private ahead: Pick<Line, 'marks' | 'place' | 'picture'> = { marks: [] };
  private jumps: { to: string; at: number }[] = [];

  constructor(private readonly known: Known) {}

  read(line: string): void {
    if (!line) this.note = {};
    else if (line.startsWith('//')) this.comment(line.slice(2).trim());
    else if (line.startsWith('#')) this.begin(line.slice(1).trim());
    else if (!this.script) this.wrong('this belongs to no script');
    else this.inScript(line);
  }

  /** A section without a script has its number in a comment. */
  private comment(text: string): void {
    const [, key = '', value] = /^(..)：(.+)$/.exec(text) ?? [];
    const field = NOTES[key];
    if (field && value) this.note[field] = value;
    else if (TITLE.test(text)) this.entitle(text);
    else if (text.startsWith(CHAT)) this.isChat = true;
  }

  private begin(title: string): void {
    this.endScript();
    if (!TITLE.test(title)) this.wrong('a script has a number and a name');
    this.script = { number: this.entitle(title), isChat: this.isChat, lines: [] };
    this.scripts.push(this.script);
    this.note = {};
    this.isChat = false;
  }

  /** The name in the title holds unless a comment has given another. */
  private entitle(title: string): number {
    const [, number, name = ''] = TITLE.exec(title) ?? [];
    this.notes.set(Number(number), Object.assign(this.note, { name: this.note.name ?? name }));
    return Number(number);
  }

  endScript(): void {
    if (!this.script) return;
    const { lines, number } = this.script;
    if (!lines.length) this.wrong(`nobody speaks in script ${number}`);
    else if (!lines[0]!.place) this.wrong(`script ${number} begins without a background`);
    if (this.ahead.marks.length) this.wrong(`nobody speaks after "= ${this.ahead.marks}"`);
    const marks = new Set(lines.flatMap(line => line.marks));
    for (const { to, at } of this.jumps) if (!marks.has(to)) this.wrong(`there is no place "= ${to}"`, at);
    this.ahead = { marks: [] };
    this.jumps = [];
    this.script = null;
  }

  private inScript(line: string): void {
    const rest = line.slice(1).trim();
    if (line.startsWith('@')) this.place(rest);
    else if (line.startsWith('*')) this.show(rest);
    else if (line.startsWith('=')) this.ahead.marks.push(rest);
    else if (line.startsWith('→')) this.jump(rest);
    else if (line.startsWith('？') && !line.startsWith(Voice.unseen)) this.choice(rest);
    else this.say(line);
  }

  private place(name: string): void {
    if (!this.known.places.includes(name)) this.wrong(`no background "${name}"`);
    this.ahead.place = name;
  }

  private show(what: string): void {
    const [, picture] = /^插画：(.+)$/.exec(what) ?? [];
    if (what === DARK) this.ahead.place = DARK;
    else if (!picture) this.wrong('either "插画：…" or "黑屏"');
    else if (!this.known.pictures.some(name => picture.startsWith(name))) this.wrong(`nobody has drawn "${picture}"`);
    else this.ahead.picture = picture;
  }

  private jump(to: string): void {
    const line = this.lineBefore();
    if (line) line.goesTo = to;
    this.jumps.push({ to, at: this.at });
  }

  private choice(text: string): void {
    const [label = '', to] = text.split('→').map(part => part.trim());
    if (!to) return this.wrong('a choice leads somewhere: →');
    if (label.length > LONGEST.choice)
      this.wrong(`the choice has ${label.length} characters of at most ${LONGEST.choice}`);
    this.lineBefore()?.choices.push({ label, to });
    this.jumps.push({ to, at: this.at });
  }

  private lineBefore(): Line | undefined {
    const line = this.script!.lines.at(-1);
    if (!line) this.wrong('nobody has spoken yet');
    return line;
  }

  private say(line: string): void {
    const [, who, feeling, said] = /^([^：（]+)(?:（(.+?)）)?：(.+)$/.exec(line) ?? [];
    if (!who || !said) return this.wrong('who says this?');
    const mood = feeling && MOODS[feeling];
    const text = said.replace(/（震）$/, '');
    if (!Object.values<string>(Voice).includes(who) && !this.known.people.includes(who)) this.wrong(`who is ${who}?`);
    if (feeling && !mood) this.wrong(`no mood "${feeling}"`);
    if (text.length > LONGEST.line) this.wrong(`${text.length} characters of at most ${LONGEST.line}`);
    if (/[|&=<>]/.test(text)) this.wrong('no | & = < > in what is said');
    const words = { who, text, shakes: text !== said, ...(mood && { mood }) };
    this.script!.lines.push({ ...words, ...this.ahead, choices: [] });
    this.ahead = { marks: [] };
  }

  private wrong(what: string, at = this.at): void {
    this.mistakes.push(`${at}: ${what}`);
  }
}

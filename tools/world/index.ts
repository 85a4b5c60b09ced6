import { fork } from 'node:child_process';
import { mkdir, readFile, rm, stat, utimes, writeFile } from 'node:fs/promises';
import { cpus } from 'node:os';
import { join, relative, sep } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { writeAtomically } from './cache.ts';
import { linesIn, stateOf } from './changes.ts';
import { filesIn } from './sources.ts';
import { DATA, DRAWN, OF_SKINS, STEP_NAMES, type Step } from './steps/names.ts';

export interface WorldOptions {
  /** The folder that the client loads from; default .build/world. */
  out?: string;
  /** Only these steps; what others have made stays. */
  only?: Step[];
  /** Other sources than the project's own. */
  content?: string;
  src?: string;
  /** Names each step as it begins: the first build takes a minute or two. */
  announce?: boolean;
}

export interface WorldReport {
  /** False when no source had changed since the last build. */
  built: boolean;
  /** The sources that are broken, with the reason. Everything else is built. */
  problems: string[];
}

const ROOT = fileURLToPath(new URL('../..', import.meta.url));

/** Builds the demo world from content/ and the skins. When none of these has changed, it only reads them. */
export async function buildWorld(options: WorldOptions = {}): Promise<WorldReport> {
  const { out = join(ROOT, '.build/world'), content = join(ROOT, 'content'), src = join(ROOT, 'src') } = options;
  await mkdir(out, { recursive: true });
  return locked(join(out, '.lock'), async () => {
    const file = join(out, '.stamp.json');
    const before: Stamp = JSON.parse(await readFile(file, 'utf8').catch(() => '{}'));
    const sources = [...(await filesIn(content, isSource)), ...(await filesIn(join(ROOT, 'tools/world'), isSource))];
    const isData = (path: string) => DATA.includes(relative(content, path).split(sep)[0]!);
    const world = stateOf(sources, ROOT);
    const drawn = stateOf(
      sources.filter(path => !isData(path)),
      ROOT,
    );
    const skins = stateOf(await filesIn(src, name => name.endsWith('.skin.tsx')), ROOT);
    const written = await linesIn([src, join(src, '../server')]);
    const stateFor = (step: Step) =>
      `${DRAWN.includes(step) ? drawn : world} ${OF_SKINS.includes(step) ? skins : ''} ${step === 'fonts' ? written : ''}`;
    const done = STEP_NAMES.filter(step => before[step] === stateFor(step));
    const steps = (options.only ?? STEP_NAMES).filter(step => !done.includes(step));
    if (!steps.length) return { built: false, problems: [] };

    const paths = { content, src, out, cache: join(ROOT, '.build/cache/world') };
    const problems = await compileApart(
      paths,
      steps,
      done.length + steps.length === STEP_NAMES.length,
      options.announce,
    );
    const whole = problems.length ? done : [...done, ...steps];
    const stamp: Stamp = Object.fromEntries(whole.map(step => [step, stateFor(step)]));
    await writeAtomically(file, JSON.stringify(stamp));
    return { built: true, problems };
  });
}

/** Tests know the whole game, and change nothing in its world. */
const isSource = (name: string) => !name.endsWith('.test.ts');

/** The steps that ran without a fault, with the state of what they were made from. */
type Stamp = Partial<Record<Step, string>>;

/** In a process of its own, since a module once imported stays as it was; with a thread a core to pack pictures. */
function compileApart(...task: Parameters<typeof import('./compile.ts').compile>): Promise<string[]> {
  return new Promise((resolve, reject) => {
    const child = fork(fileURLToPath(new URL('./compileApart.ts', import.meta.url)), {
      serialization: 'advanced',
      execArgv: ['--import', import.meta.resolve('tsx')],
      env: { ...process.env, UV_THREADPOOL_SIZE: String(cpus().length) },
    });
    child.once('message', message => resolve(message as string[]));
    child.once('error', reject);
    child.once('exit', code => reject(new Error(`The build of the demo world ended with code ${code}`)));
    child.send(task);
  });
}

/** One build at a time in a folder; the next then finds its work done. */
async function locked<T>(file: string, work: () => Promise<T>): Promise<T> {
  while (
    !(await writeFile(file, String(process.pid), { flag: 'wx' }).then(
      () => true,
      error => {
        if (error.code !== 'EEXIST') throw error;
        return false;
      },
    ))
  ) {
    if (await isHeld(file)) await sleep(50);
    else await rm(file, { force: true });
  }
  const pulse = setInterval(() => utimes(file, new Date(), new Date()).catch(() => {}), PULSE);
  try {
    return await work();
  } finally {
    clearInterval(pulse);
    await rm(file, { force: true });
  }
}

/** So often the owner of a lock shows that he is still there, unless the machine sleeps or is very busy. */
const PULSE = 1000;
const SILENT = 30 * PULSE;
/** Whoever has just made a lock may not have written yet who he is. */
const NAMELESS = 2000;

/** Whoever was killed may have left his number to somebody else: in a container that starts again, to the next build. */
async function isHeld(file: string): Promise<boolean> {
  const pid = Number(await readFile(file, 'utf8').catch(() => 0));
  const { mtimeMs } = await stat(file).catch(() => ({ mtimeMs: 0 }));
  const silence = Date.now() - mtimeMs;
  return pid ? silence < SILENT && isAlive(pid) : silence < NAMELESS;
}

function isAlive(pid: number): boolean {
  try {
    process.kill(pid, 0);
    return true;
  } catch {
    return false;
  }
}

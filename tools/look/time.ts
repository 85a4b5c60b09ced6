import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { clock, type DisplayObject, frame, Group, stage } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { VideoPlayer } from '#engine/clip/VideoPlayer';
import { intervalsFollowClock } from '#engine/net/Interval';

/** The client's time in the look tool: it passes only by hand, and rests while files are on their way. */

// Nobody shall see a movement half done.
globalThis.requestAnimationFrame = () => 0;
intervalsFollowClock();

/** How long each file takes to arrive, for whoever wants to see what shows meanwhile. */
export const line = { delay: 0 };

/** What has been asked for, of that what works right now, and files that only the slow line holds back. */
let loading = 0;
let working = 0;
let held = 0;

const { queue, readFile } = resources;
const add = queue.add.bind(queue);
queue.add = load => {
  loading++;
  const run = (done: (succeeded: boolean) => void) => {
    working++;
    load.run(succeeded => {
      working--;
      done(succeeded);
    });
  };
  const end = () => {
    loading--;
    load.end();
  };
  add({ priority: load.priority, run, end });
};

let reading = 0;
resources.readFile = async url => {
  reading++;
  try {
    const bytes = await readFile(url);
    if (line.delay) await hold(line.delay);
    return bytes;
  } finally {
    reading--;
  }
};

function hold(ms: number): Promise<void> {
  held++;
  const due = clock.now + ms;
  return new Promise(done => {
    const look = () => {
      if (clock.now < due) return;
      clock.offTick(look);
      held--;
      done();
    };
    clock.onTick(look);
  });
}

const others = () => new Promise(done => setTimeout(done));

/** An avatar is dressed piece by piece, and a video has no picture before it has loaded. */
function isComing(object: DisplayObject): boolean {
  if (object instanceof AvatarDBEffect) return object.bStartFrame && !object.bDressCompleted;
  if (object instanceof VideoPlayer) return !object.texture;
  return object instanceof Group && object.children.some(isComing);
}

/** Lets time pass without painting. What has to be loaded first gets its whole time afterwards. */
export async function settle(ms: number): Promise<void> {
  const patience = Date.now() + 30_000;
  // Skeletons begin to load by themselves, a moment after they were made.
  await others();
  const isWaiting = () => (loading > 0 || isComing(stage)) && Date.now() < patience;
  for (let left = ms; left > 0 || isWaiting(); ) {
    while (reading > held) await others();
    clock.step(16);
    stage.validate();
    if (isWaiting()) await others();
    else left -= 16;
  }
  frame(0);
}

/** Lets exactly this time pass, as on a phone where files arrive at once, or as late as `line` says. */
export async function passExactly(ms: number): Promise<void> {
  for (let left = ms; left > 0; left -= 16) {
    await filesArrive();
    clock.step(Math.min(16, left));
    stage.validate();
  }
  await filesArrive();
  frame(0);
}

async function filesArrive(): Promise<void> {
  const patience = Date.now() + 10_000;
  // Several may wait for the one file that is held back: they travel together.
  do await others();
  while ((reading > held || (!held && working > 0)) && Date.now() < patience);
}

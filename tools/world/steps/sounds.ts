import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { createMp3Encoder } from 'wasm-media-encoders';
import type { Sounds } from '../../../content/types.ts';
import { hash } from '../cache.ts';
import type { Build } from '../compile.ts';
import { filesIn, loadFolder, merge } from '../sources.ts';

const RATE = 32000;

/** content/sounds/*.ts to assets/sound/<name>.mp3. */
export async function buildSounds(build: Build) {
  const sounds = merge(await loadFolder<Sounds>(build.content, 'sounds', build.problems), build.problems);
  // Playing a piece takes longer than anything else here, so its sources stand for it: its own and the instruments'.
  const instruments = await hashFiles(await filesIn(join(build.content, 'art/sound')));
  await build.each(
    [...sounds],
    ([name, { file }]) => `content/${file}, "${name}"`,
    async ([name, { file, value }]) => {
      const key = hash('mp3', name, instruments, await hashFiles([join(build.content, file)]));
      const url = `assets/sound/${name}.mp3`;
      await build.output.files('sounds', key, { [url]: { type: 'sound' } }, async () => ({
        [url]: await build.cache.get(key, () => encodeMp3(value.render(RATE))),
      }));
    },
  );
}

const hashFiles = async (files: string[]) => hash(...(await Promise.all(files.map(file => readFile(file)))));

async function encodeMp3(samples: Float32Array): Promise<Uint8Array> {
  if (!samples.every(Number.isFinite)) throw new Error('some samples are no numbers');
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, channels: 1, bitrate: 64 });
  // The encoder uses its memory again for the next part.
  const body = encoder.encode([samples]).slice();
  return Buffer.concat([body, encoder.finalize()]);
}

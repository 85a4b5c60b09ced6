import { createRequire } from 'node:module';
import type { H264MP4Encoder } from 'h264-mp4-encoder';
import type { Clips, Drawing } from '../../../content/types.ts';
import { hash } from '../cache.ts';
import type { Build } from '../compile.ts';
import { drawingKey, renderWhole } from '../painting/raster.ts';
import { loadFolder, merge } from '../sources.ts';

// The package has no module of its own for import.
const encoders = createRequire(import.meta.url)('h264-mp4-encoder') as {
  createH264MP4Encoder(): Promise<H264MP4Encoder>;
};

/** content/videos/*.ts to assets/video/<name>.mp4. */
export async function buildVideos(build: Build) {
  const videos = merge(await loadFolder<Clips>(build.content, 'videos', build.problems), build.problems);
  await build.each(
    [...videos],
    ([name, { file }]) => `content/${file}, "${name}"`,
    async ([name, { file, value }]) => {
      const frames = await build.draw(new Map(value.frames.map((frame, i) => [String(i), { file, value: frame }])));
      const drawings = [...frames.values()];
      const key = hash('mp4', String(value.frameRate), ...drawings.map(drawingKey));
      const url = `assets/video/${name}.mp4`;
      // It is played from its address, never loaded as a resource.
      await build.output.files('videos', key, { [url]: {} }, async () => ({
        [url]: await build.cache.get(key, () => encode(drawings, value.frameRate, build)),
      }));
    },
  );
}

async function encode(drawings: Drawing[], frameRate: number, { cache }: Build): Promise<Uint8Array> {
  const encoder = await encoders.createH264MP4Encoder();
  encoder.width = drawings[0]!.width;
  encoder.height = drawings[0]!.height;
  encoder.frameRate = frameRate;
  encoder.quantizationParameter = 24;
  encoder.initialize();
  for (const { data } of await Promise.all(drawings.map(drawing => renderWhole(drawing, cache)))) {
    encoder.addFrameRgba(data);
  }
  encoder.finalize();
  const film = encoder.FS.readFile(encoder.outputFilename);
  encoder.delete();
  return film;
}

import { strToU8 } from 'fflate';
import type { AtlasData } from '#engine/skeleton/format';
import type { Drawing, Skeleton } from '../../../content/types.ts';
import { encodePartArchive } from '../archives/partArchive.ts';
import { hash } from '../cache.ts';
import type { Build } from '../compile.ts';
import type { Listing } from '../output.ts';
import { type Composition, compose, compositionKey } from '../painting/compose.ts';
import { encodeWebp } from '../painting/encode.ts';
import { loadFolder } from '../sources.ts';

interface Member {
  file: string;
  skeleton: Skeleton;
  drawings: Map<string, Drawing>;
}

/** content/skeletons/<kind>/*.ts to assets/dragon/: the avatar's as archives, the others as loose files. */
export async function buildSkeletons(build: Build) {
  const archives = new Map<string, Member[]>();
  const loose = new Map<string, Member>();
  for (const { file, value } of await loadFolder<Skeleton[]>(build.content, 'skeletons', build.problems)) {
    const kind = file.split('/')[1]!;
    for (const skeleton of value) {
      const { name } = skeleton.data;
      const sprites = new Map(
        Object.entries(skeleton.sprites).map(([sprite, drawing]) => [sprite, { file, value: drawing }]),
      );
      const member = { file, skeleton, drawings: await build.draw(sprites) };
      if (kind !== 'entity' && kind !== 'part') loose.set(`assets/dragon/${kind}/${name}`, member);
      else {
        const base = `assets/dragon/entity/${kind === 'part' ? 'part/' : ''}${archiveOf(name)}`;
        archives.set(base, [...(archives.get(base) ?? []), member]);
      }
    }
  }
  const where = (base: string, member: Member) => `content/${member.file}, ${base}`;
  await build.each(
    [...archives],
    ([base, [first]]) => where(base, first!),
    async ([base, members]) => {
      const url = `${base}.bin`;
      await build.output.files('skeletons', hash(...members.map(keyOf)), { [url]: { type: 'bin' } }, async () => {
        const files = await Promise.all(members.map(member => filesOf(member, build)));
        return { [url]: encodePartArchive(Object.assign({}, ...files)) };
      });
    },
  );
  await build.each(
    [...loose],
    ([base, member]) => where(base, member),
    async ([base, member]) => {
      const folder = base.slice(0, base.lastIndexOf('/') + 1);
      const listing = ENDINGS.map(([ending, type]): [string, Listing] => [base + ending, { type }]);
      await build.output.files('skeletons', keyOf(member), Object.fromEntries(listing), async () =>
        Object.fromEntries(
          Object.entries(await filesOf(member, build)).map(([name, content]) => [folder + name, content]),
        ),
      );
    },
  );
}

/** Several skeletons of one garment share an archive. */
const archiveOf = (skeleton: string) => skeleton.split('_gd_')[0]!;

const ENDINGS = [
  ['_ske.json', 'json'],
  ['_tex.json', 'json'],
  ['_tex.png', 'image'],
] as const;

/** Who shows a picture looks at its content, not at its name. A quarter of a PNG, and faces stay clean. */
const QUALITY = 92;

const keyOf = ({ skeleton, drawings }: Member) =>
  hash(String(QUALITY), JSON.stringify(skeleton.data), compositionKey(drawings));

async function filesOf({ skeleton, drawings }: Member, build: Build): Promise<Record<string, Uint8Array>> {
  const { name } = skeleton.data;
  const composition = await compose(drawings, build.cache);
  return {
    [`${name}_ske.json`]: strToU8(JSON.stringify(skeleton.data)),
    [`${name}_tex.json`]: strToU8(JSON.stringify(atlasOf(name, composition))),
    [`${name}_tex.png`]: await encodeWebp(composition.picture, QUALITY),
  };
}

function atlasOf(name: string, { picture, sprites }: Composition): AtlasData {
  return {
    name,
    imagePath: `${name}_tex.png`,
    width: picture.width,
    height: picture.height,
    SubTexture: Object.entries(sprites).map(([sprite, { x, y, width, height, trim }]) => ({
      name: sprite,
      x,
      y,
      width,
      height,
      // Where the cut picture lies in its frame is told the other way round: where the frame begins.
      ...(trim && { frameX: -trim.x, frameY: -trim.y, frameWidth: trim.width, frameHeight: trim.height }),
    })),
  };
}

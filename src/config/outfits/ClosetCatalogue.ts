import { derived, table } from '../ConfigUtil.ts';
import type { ClosetConf, ClosetMiscConf, ClothesSlotConf, SuitConf } from '../rows/closet.ts';
import { bigTypeOf, DEFAULT_PART_CONF, type DefaultPartConf } from './closetTypes.ts';

/** The rows of clothes and suits, and the lists made of them. */
export class ClosetCatalogue {
  /** Builds ahead what the closet needs when it opens. */
  static initClothesConf(): void {
    byType();
    armatures();
  }

  /**
   * A garment's row. Default parts and hand poses have rows of their own; any other negative id means the garment of that
   * number in its special look.
   */
  static getClosetConf(id: number): ClosetConf {
    // Only the avatar asks for parts and poses, and reads no other columns of theirs.
    const part: DefaultPartConf | undefined = DEFAULT_PART_CONF[id];
    if (part) return part as ClosetConf;
    const row = table('ClosetConf')?.[Math.abs(id)];
    if (!row && id > 0) console.error(`服装ID异常，请查看衣柜表：${id}已经不存在`);
    return row!;
  }

  static getClotheList(): ClosetConf[] {
    return Object.values(table('ClosetConf') ?? {});
  }

  static getSuitConf(id: number): SuitConf | undefined {
    return table('SuitConf')[id];
  }

  static getSuitConfs(): Record<number, SuitConf> {
    return table('SuitConf');
  }

  static getClothesSlotConf(id: number): ClothesSlotConf | undefined {
    return table('ClothesSlotConf')[id];
  }

  static getClosetMiscConf(): ClosetMiscConf {
    return table('ClosetMiscConf');
  }

  /** The garments of a closet tab. The list is the catalogue's own: whoever sorts it sorts it for everybody. */
  static getConfListByType(type: number): ClosetConf[] | undefined {
    return byType().get(type);
  }

  /** The garments of a suit; those of suit 0 belong to none. */
  static getConfListBySuitId(suitId: number): ClosetConf[] | undefined {
    return bySuit().get(suitId);
  }

  /** For a garment drawn from several skeletons, the body slot of each further one by its name. */
  static getMultiDragonConf(id: number): Record<string, string> | undefined {
    return armatures().get(Math.abs(id));
  }

  /** The skeletons that draw a garment, its main one first. */
  static getClotheAllArmature(id: number, special = false): string[] {
    const { armatureName, specialArmatureName, subDragonList } = ClosetCatalogue.getClosetConf(id);
    const main = (special && specialArmatureName) || armatureName || 'blank';
    return [main, ...(subDragonList ?? [])];
  }
}

const byType = derived(() => group(row => bigTypeOf(row.type)));
const bySuit = derived(() => group(row => row.suitId));

function group(keyOf: (row: ClosetConf) => number): Map<number, ClosetConf[]> {
  const groups = new Map<number, ClosetConf[]>();
  for (const row of ClosetCatalogue.getClotheList()) {
    const key = keyOf(row);
    const list = groups.get(key);
    if (list) list.push(row);
    else groups.set(key, [row]);
  }
  return groups;
}

/** A further skeleton is named by the garment's id, "_" and the body slot that it stands in. */
const armatures = derived(() => {
  const maps = new Map<number, Record<string, string>>();
  for (const { id, subDragonList } of ClosetCatalogue.getClotheList()) {
    if (!subDragonList?.length) continue;
    maps.set(id, Object.fromEntries(subDragonList.map(name => [name, name.slice(`${id}_`.length)])));
  }
  return maps;
});

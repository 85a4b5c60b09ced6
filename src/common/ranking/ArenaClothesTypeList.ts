import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { registerClasses } from '#core/classes';
import { RoleAttrConst } from '#core/RoleAttrConst';
import type { Parts } from '#engine';
import type { PropValue } from '#proto/gen/comm';
import { WornPiece } from './WornPiece.ts';

/** A garment of somebody on a ranking list. */
export interface RankedPiece {
  id: number;
  /** What it is worth there, by the names of the attributes. */
  attrs: Record<string, number>;
  /** The one that counts: 1 charm, 2 grace, 3 lively; 0 for the garment's own. */
  theme: number;
}

/** The rows of an outfit, in the order of their ids. */
export function rankedPieces(
  clothesList: readonly { id: number; propValues: readonly PropValue[] }[],
  theme: number,
): RankedPiece[] {
  const pieces = clothesList.map(({ id, propValues }): RankedPiece => {
    const attrs: Record<string, number> = {};
    for (const { type, value } of propValues) {
      const name = RoleAttrConst.AttrName[type]!;
      attrs[name] = (attrs[name] ?? 0) + value;
    }
    return { id, attrs, theme };
  });
  return pieces.sort((a, b) => a.id - b.id);
}

export interface ArenaClothesTypeList extends Parts<'ArenaClothesTypeListSkin'> {}

/** The piece with what it is worth. */
export class ArenaClothesTypeList extends WornPiece<RankedPiece> {
  constructor() {
    super();
    this.skinName = 'ArenaClothesTypeListSkin';
  }

  protected override dataChanged(): void {
    super.dataChanged();
    if (!this._data) return;
    const { id, attrs, theme } = this._data;
    const shown = theme || ClosetConfHelp.getClosetConf(id).mainAttr;
    this.labattr.text = `${attrs[RoleAttrConst.AttrName[shown + 3]!] ?? 0}`;
    this.imgType.source = `dressUpView_json.dressUpView_attr_type_${shown}`;
  }
}

registerClasses({ ArenaClothesTypeList });

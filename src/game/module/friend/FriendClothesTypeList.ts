import { WornPiece } from '#common/ranking/WornPiece';

/** A piece that a friend wears. */
export class FriendClothesTypeList extends WornPiece<{ id: number }> {
  constructor() {
    super();
    this.skinName = 'FriendClothesTypeListSkin';
  }
}

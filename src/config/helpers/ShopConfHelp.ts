import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { ClothesShopMiscConf } from '../rows/ClothesShopMiscConf.ts';
import type { PlotSectionConf } from '../rows/PlotSectionConf.ts';

export class ShopConfHelp {
  static getClothesShopMiscConf(): ClothesShopMiscConf {
    return table('ClothesShopMiscConf');
  }

  /** Whether a section of the story lies past the one with which the clothes shop opens. */
  static isPastClothesShop({ chapterId, section }: Pick<PlotSectionConf, 'chapterId' | 'section'>): boolean {
    const [chapter, last] = ShopConfHelp.getClothesShopMiscConf().unLock;
    return chapterId > chapter || (chapterId === chapter && section > last);
  }

  /** What the next supply in this place of the special shop brings. */
  static getSpShopCount(_index: number): number {
    return 0;
  }
}

registerClasses({ ShopConfHelp });

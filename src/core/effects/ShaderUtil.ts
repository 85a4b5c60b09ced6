import { type ColorMatrix, type DisplayObject, Group } from '#engine';

export type Filters = readonly ColorMatrix[];

/** Colour filters. The lists are shared by all that wear them, so nobody may change one. */
export class ShaderUtil {
  static readonly GRAY_FILTERS = darker(0.5);
  static readonly GRAY_FILTERS1 = darker(0.74);
  static readonly GRAY_FILTERS2 = darker(0.91);
  /** For buttons that are greyed and disabled together. */
  static readonly GRAY_BTN_FILTERS: Filters = [grey(0.3, 0.8)];
  static readonly BRIGHT_FILTERS: Filters = [shifted({ r: 100, g: 100, b: 100, a: 1 })];
  /** A black shadow of the thing. */
  static readonly cucoloris_FILTERS: Filters = [silhouette(0, 0, 0, 0.5)];
  static readonly cucoloris_FILTERS1: Filters = [silhouette(162, 165, 189, 1)];

  /**
   * Puts the filters on every leaf below the object, or takes all filters off them. What declares `filteredAsWhole`, like a
   * skeleton, takes them itself and passes them on.
   */
  static setGray(object: DisplayObject | null | undefined, on: boolean, filters = ShaderUtil.GRAY_FILTERS): void {
    if (!object) return;
    if (object instanceof Group && !('filteredAsWhole' in object)) {
      for (const child of object.children) ShaderUtil.setGray(child, on, filters);
    } else {
      object.filters = on ? filters : null;
    }
  }

  /** `setGray`, and the object takes no touches while it is on. */
  static setGray2(object: DisplayObject | null | undefined, on: boolean, filters = ShaderUtil.GRAY_FILTERS): void {
    if (!object) return;
    ShaderUtil.setGray(object, on, filters);
    object.touchEnabled = !on;
  }

  static addCucolorisFilters(object: DisplayObject, on: boolean): void {
    object.filters = on ? ShaderUtil.cucoloris_FILTERS : [];
  }

  static addGrayFilter(object: DisplayObject, replace = false): ColorMatrix {
    return add(object, grey(0.3, 0.6), replace);
  }

  static addGrayFilterOrNull(object: DisplayObject, replace = false, on = true): void {
    if (on) ShaderUtil.addGrayFilter(object, replace);
    else object.filters = [];
  }

  static addLightFilter(object: DisplayObject): void {
    object.filters = [shifted({ r: 100, g: 100, b: 100, a: 1 })];
  }

  /** Adds to red, green and blue, up to 255, and multiplies the opacity. */
  static addRGBColorFilter(object: DisplayObject, color = { r: 0, g: 0, b: 0, a: 1 }, replace = false): ColorMatrix {
    return add(object, shifted(color), replace);
  }

  static removeFilter(object: DisplayObject, filter: ColorMatrix): void {
    const filters = [...(object.filters ?? [])];
    const at = filters.indexOf(filter);
    if (at >= 0) filters.splice(at, 1);
    object.filters = filters.length ? filters : null;
  }

  static removeAllFilters(object: DisplayObject): void {
    object.filters = null;
  }
}

function add(object: DisplayObject, filter: ColorMatrix, replace: boolean): ColorMatrix {
  object.filters = replace ? [filter] : [...(object.filters ?? []), filter];
  return filter;
}

function darker(factor: number): Filters {
  return [[factor, 0, 0, 0, 0, 0, factor, 0, 0, 0, 0, 0, factor, 0, 0, 0, 0, 0, 1, 0]];
}

/** One tone for all three colours, made of red and green. */
function grey(red: number, green: number): ColorMatrix {
  const tone = [red, green, 0, 0, 0];
  return [...tone, ...tone, ...tone, 0, 0, 0, 1, 0];
}

function shifted({ r, g, b, a }: { r: number; g: number; b: number; a: number }): ColorMatrix {
  return [1, 0, 0, 0, r / 255, 0, 1, 0, 0, g / 255, 0, 0, 1, 0, b / 255, 0, 0, 0, a, 0];
}

function silhouette(r: number, g: number, b: number, alpha: number): ColorMatrix {
  return [0, 0, 0, 0, r / 255, 0, 0, 0, 0, g / 255, 0, 0, 0, 0, b / 255, 0, 0, 0, alpha, 0];
}

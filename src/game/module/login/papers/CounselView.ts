import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group } from '#engine';

/** A leaflet for young players and their parents: all of it stands in its skin. */
export class CounselView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'CounselSkin';
  }
}

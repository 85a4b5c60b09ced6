import { Component, type Parts } from '#engine';
import { portraitOf } from '../portraits.ts';

/** As large as the people are drawn. */
const FIGURE = { width: 720, height: 1200, crown: 115 };
const MIDDLE = 144;

export interface GuestPhoto extends Parts<'GuestPhotoSkin'> {}

/** A guest on her card; below the picture there is room for words. */
export class GuestPhoto extends Component {
  constructor() {
    super();
    this.skinName = 'GuestPhotoSkin';
    this.touchChildren = false;
  }

  set guestId(id: number) {
    const { body, place, tape, size, crown } = portraitOf(id);
    this.imgPlace.source = place;
    this.imgTape.source = tape;
    Object.assign(this.imgBody, {
      source: body,
      width: FIGURE.width * size,
      height: FIGURE.height * size,
      x: MIDDLE - (FIGURE.width / 2) * size,
      y: crown - FIGURE.crown * size,
    });
  }
}

import { registerClasses } from '#core/classes';
import { UxUtils } from '#core/stage/UxUtils';
import { callLater } from '#core/time/wrappers';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ev, type Parts } from '#engine';
import { BaseItemRender } from './BaseItemRender.ts';

/** A star, with the room to the next one. */
const PLACE = 32;

export interface StarCom extends Parts<'StarComSkin'> {}

/** A row of stars, halves included: `starMaxCount` places, of which `starCount` shine. */
export class StarCom extends BaseUxComponent {
  private _starCount: number | undefined;
  private _starMaxCount = 0;
  private bStarsChange = false;

  constructor() {
    super();
    this.skinName = 'StarComSkin';
    // What it tells of hears the tap.
    this.touchEnabled = this.touchChildren = false;
    this.dgList.on(Ev.RESIZE, this.fit, this);
  }

  /** So many shine; it is as wide as its stars, the dark ones included. */
  show(count: number, places = count): void {
    this.width = places * PLACE;
    this.starMaxCount = places;
    this.starCount = count;
  }

  set starMaxCount(value: number) {
    this.bStarsChange ||= this._starMaxCount !== value;
    this._starMaxCount = value;
  }

  set starCount(value: number) {
    if (this._starCount === value && !this.bStarsChange) return;
    this._starCount = value;
    this.bStarsChange = false;
    const total = Math.max(this._starMaxCount || 0, value || 0);
    const stars: number[] = Array(Math.floor(value || 0)).fill(1);
    if (value % 1) stars.push(0.5);
    while (stars.length < total) stars.push(0);
    UxUtils.setList(this.dgList, stars);
  }

  /** More stars than there is room for are drawn smaller. */
  @callLater(1)
  private fit(): void {
    this.validateNow();
    const room = this.grpCont.width / this.dgList.width;
    this.dgList.scaleX = this.dgList.scaleY = room >= 1 ? 1 : room - 0.05;
    this.grpCont.childChanged();
  }
}

export interface Star extends Parts<'StarSkin'> {}

/** One star: 1 shines, 0.5 shows its left half, 0 leaves the place empty. */
export class Star extends BaseItemRender<number> {
  constructor() {
    super();
    this.skinName = 'StarSkin';
  }

  protected override dataChanged(): void {
    const star = this._data ?? 0;
    this.imgStar.visible = star > 0;
    this.imgStar.clip = star < 1 ? { x: 0, y: 0, width: this.width / 2, height: this.height } : null;
  }
}

registerClasses({ StarCom, Star });

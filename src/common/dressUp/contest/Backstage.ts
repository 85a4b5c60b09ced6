import { Ease, Tween } from '#engine';
import { SHEET_PERCENT } from '../standing.ts';
import type { ContestParts } from './parts.ts';

/** Where she stands in the picture of the wall, and how much of that is above and below her feet. */
const HER = 392;
const WALL = { width: 720, above: 660, below: 60 };
/** The mirror's left edge stays where it is when the wall grows. */
const PIVOT = 260;
const LARGEST = 1.12;
/** The mirror's top still shows above the clothes. */
const MIRROR = 592;
/** Her feet, above the sheet of clothes. */
const FLOOR = 20;

/** The place behind the stage: it stands above the clothes, or fills the screen when she is only looked at. */
export class Backstage {
  /** 1 above the clothes, 0 alone. */
  private readonly pose = { dressing: 1 };

  constructor(private readonly view: ContestParts) {}

  place(): void {
    const { grpStage, grpPosition, content, backdrop } = this.view;
    const { width, height } = backdrop;
    // On a computer the screen ends before the wall does.
    backdrop.clip = { x: 0, y: 0, width, height };
    const sheet = Math.round((content.height * SHEET_PERCENT) / 100);
    const feet = content.y - backdrop.y + content.height - sheet - FLOOR;
    const near = Math.min(LARGEST, feet / MIRROR);
    const far = height / (WALL.above + WALL.below);
    const between = (alone: number, dressing: number) => alone + (dressing - alone) * this.pose.dressing;
    const scale = between(far, near);
    const x = between(width / 2 - (HER - PIVOT) * far, (width - WALL.width) / 2 + PIVOT) - PIVOT * scale;
    Object.assign(grpStage, { x, y: between(far * WALL.above, feet), scaleX: scale, scaleY: scale });
    grpPosition.x = HER;
  }

  /** Only she, without anything before her. */
  browse(on: boolean): void {
    const { grpBrowse, btnBack } = this.view;
    grpBrowse.visible = btnBack.visible = !on;
    this.fillScreen(on);
  }

  /** The wall takes the place of the clothes, or makes room for them. */
  fillScreen(on: boolean): void {
    const steps = Tween.get(this.pose, { override: true, onChange: this.place, onChangeObj: this });
    steps.to({ dressing: on ? 0 : 1 }, 300, Ease.quadInOut);
  }

  stop(): void {
    Tween.removeTweens(this.pose);
  }
}

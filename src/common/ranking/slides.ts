import { type DisplayObject, Ease, type Group, Tween, type TweenProps } from '#engine';

const MS = 600;
/** Whoever is chosen stands beside the list, so far left of the middle; with her outfit in the middle. */
const BESIDE = -208;
/** Off the screen, at the left, at the right, and below it. */
const OUT = { left: -760, right: -460, buttons: -400, pieces: -240, tabs: -90 };
const IN = { right: 12, buttons: 42, tabs: 45 };

/** What a window has that shows a ranking, and the outfit of whoever is chosen from it. */
export interface RankingParts {
  /** She, and the moon behind her. */
  grpPosition: Group;
  grpRight: Group;
  grpBtton: Group;
  btnBack: DisplayObject;
  grpDetails: Group;
  grpLeft: Group;
  grpSubdivType: Group;
  /** Only where she has an outfit for each of two themes. */
  grpTabBar?: Group;
}

/** The ways from the list to an outfit, and back. */
export class RankingSlides {
  /** Taps wait until everything has arrived. */
  isAnim = false;

  constructor(private readonly parts: RankingParts) {}

  /** To her outfit. */
  modelMoveCenter(): void {
    const { grpPosition, grpRight, grpBtton, btnBack, grpDetails } = this.parts;
    this.isAnim = true;
    btnBack.visible = false;
    this.slide(grpPosition, { horizontalCenter: 0 });
    this.slide(grpBtton, { left: OUT.buttons });
    this.slide(grpRight, { right: OUT.right }, () => {
      grpRight.visible = false;
    });
    grpDetails.visible = true;
    this.modelMoveLeft1();
  }

  private modelMoveLeft1(): void {
    const { grpLeft, grpSubdivType, grpTabBar } = this.parts;
    grpLeft.left = OUT.left;
    grpSubdivType.right = OUT.pieces;
    this.slide(grpLeft, { left: 0 });
    if (grpTabBar) this.slide(grpTabBar, { bottom: IN.tabs });
    this.slide(grpSubdivType, { right: 0 }, this.arrived);
  }

  /** Back to the list. */
  modelMoveCenter1(): void {
    const { grpLeft, grpSubdivType, grpTabBar, grpDetails } = this.parts;
    this.isAnim = true;
    this.slide(grpLeft, { left: OUT.left });
    if (grpTabBar) this.slide(grpTabBar, { bottom: OUT.tabs });
    this.slide(grpSubdivType, { right: OUT.pieces }, () => {
      grpDetails.visible = false;
    });
    this.modelMoveLeft();
  }

  private modelMoveLeft(): void {
    const { grpPosition, grpRight, grpBtton, btnBack } = this.parts;
    grpRight.visible = btnBack.visible = true;
    this.slide(grpPosition, { horizontalCenter: BESIDE });
    this.slide(grpRight, { right: IN.right });
    this.slide(grpBtton, { left: IN.buttons }, this.arrived);
  }

  private readonly arrived = () => {
    this.isAnim = false;
  };

  private slide(group: Group, to: TweenProps<Group>, then?: () => void): void {
    const steps = Tween.get(group, { override: true }).to(to, MS, Ease.sineOut);
    if (then) steps.call(then);
  }

  stop(): void {
    const { grpPosition, grpRight, grpBtton, grpLeft, grpSubdivType, grpTabBar } = this.parts;
    for (const moving of [grpPosition, grpRight, grpBtton, grpLeft, grpSubdivType, grpTabBar]) {
      if (moving) Tween.removeTweens(moving);
    }
  }
}

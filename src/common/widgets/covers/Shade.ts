import { registerClasses } from '#core/classes';
import { Box, clock, type DisplayObject, type Group } from '#engine';
import { color, opacity, size } from '#engine/skin/tokens';
import { LayerManager } from '../../LayerManager.ts';

/** How long the game takes to darken, and to light up again. */
const FADE = 120;

/** All that darken something now, those that fade away too. */
const shades = new Set<Shade>();

/**
 * What darkens the game behind a popup. However many popups lie on each other, the game is darkened once: the uppermost
 * shade has all of the darkness, and takes it over from those beneath.
 */
export class Shade extends Box {
  /** How dark it makes what lies beneath. */
  depth: number = opacity.scrim;
  /** Of its depth, how much it has come to; those below get what is left. */
  share = 0;
  /** It stands in for one that has gone, until it has faded. */
  private isLeaving = false;

  constructor() {
    super({ fill: color.scrim });
    // Over the whole screen, what lies behind a notch too.
    Object.assign(this, { left: 0, right: 0, top: -size.stage.notch, bottom: -size.stage.notch });
  }

  protected override onAdded(): void {
    if (!this.isLeaving) this.share = sharePassedOnTo(this);
    shades.add(this);
    if (shades.size === 1) clock.onTick(pass);
    // Its window is about to show.
    spread(this);
  }

  protected override onRemoved(): void {
    shades.delete(this);
    if (!shades.size) clock.offTick(pass);
    if (!this.isLeaving && this.alpha > 0 && this.isShown) this.fadeAway();
    this.share = 0;
  }

  /** Its window is gone at once: another shade remains in that place for a moment. */
  private fadeAway(): void {
    let gone: DisplayObject = this;
    while (gone.parent && !gone.parent.stage) gone = gone.parent;
    const host = gone.parent as Group | null;
    if (!host) return;
    const rest = new Shade();
    Object.assign(rest, { depth: this.depth, share: this.share, isLeaving: true, touchEnabled: false });
    host.addChildAt(rest, host.children.indexOf(gone) + 1);
  }

  get isShown(): boolean {
    for (let o: DisplayObject | null = this; o; o = o.parent) if (!o.visible) return false;
    return true;
  }

  /** Gives what it leaves to those below. */
  darken(left: number, above: number): number {
    const taken = Math.min(this.share, left);
    // Through those above it, the eye sees only a part of what it does.
    this.alpha = (taken * this.depth) / (1 - above);
    return taken;
  }

  pass(ms: number): void {
    if (!this.isLeaving && !this.isShown) return;
    this.share = Math.min(1, Math.max(0, this.share + (this.isLeaving ? -ms : ms) / FADE));
    if (this.isLeaving && !this.share) this.removeFromParent();
  }
}

function pass(ms: number): void {
  for (const shade of [...shades]) shade.pass(ms);
  spread();
}

/** From the uppermost down. */
function spread(coming?: Shade): void {
  const shown = [...shades].filter(shade => shade === coming || shade.isShown).sort((a, b) => (isAbove(a, b) ? -1 : 1));
  let left = 1;
  let above = 0;
  for (const shade of shown) {
    const taken = shade.darken(left, above);
    left -= taken;
    above += taken * shade.depth;
  }
}

function isAbove(a: DisplayObject, b: DisplayObject): boolean {
  const [wayA, wayB] = [wayTo(a), wayTo(b)];
  const fork = wayA.findIndex((object, i) => object !== wayB[i]);
  const { children } = wayA[fork - 1] as Group;
  return children.indexOf(wayA[fork]!) > children.indexOf(wayB[fork]!);
}

/** From the stage on. */
function wayTo(object: DisplayObject): DisplayObject[] {
  const way: DisplayObject[] = [];
  for (let o: DisplayObject | null = object; o; o = o.parent) way.unshift(o);
  return way;
}

/** On some layers a window takes the place of the one before, and with it the darkness. */
function sharePassedOnTo(shade: Shade): number {
  const { UI_SYSTEM, UI_BEFORE_SYSTEM, UI_SCENE, UI_POPUP } = LayerManager;
  const way = wayTo(shade);
  const layer = [UI_SYSTEM, UI_BEFORE_SYSTEM, UI_SCENE, UI_POPUP].find(l => way.includes(l));
  if (!layer) return 0;
  const window = way[way.indexOf(layer) + 1]!;
  const before = [...shades].filter(other => other.isShown && other.isWithin(layer) && !other.isWithin(window));
  return Math.max(0, ...before.map(other => other.share));
}

registerClasses({ Shade });

/*
 * Checks the movement, wobble and colour helpers by advancing the engine's clock by hand and
 * reading the object's fields in between. `beforeEach` supplies a fresh `thing` at 100, 50, while
 * the helpers are singletons that live on from one test to the next. `pass` lets a stretch of time
 * go by, and `clock.step` is used where single ticks matter.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { clock, Group, pass, Stage } from '#engine';
import { CallFunc } from '../CallFunc.ts';
import { MathUtils } from '../numbers/MathUtils.ts';
import { bezierAbs } from './bezier.ts';
import { EffectUtils } from './EffectUtils.ts';
import { ShaderUtil } from './ShaderUtil.ts';
import { ShockUtils } from './ShockUtils.ts';

const effects = EffectUtils.getInstance();
let thing: Group;

beforeEach(() => {
  thing = new Group();
  thing.x = 100;
  thing.y = 50;
});

it('finds points on lines and circles', () => {
  const maths = MathUtils.getInstance();
  const centre = { x: 0, y: 0 };
  const places = [...maths.getDispresePos(centre, 4, 10), maths.getPByDistance(centre, { x: 10, y: 0 }, -5)];
  expect(places.map(p => `${Math.round(p.x)},${Math.round(p.y)}`)).toEqual(['10,0', '0,-10', '-10,0', '0,10', '5,0']);
  // With a single place there is no circle to spread over, and the very object passed as centre
  // comes back, hence `toBe`.
  expect(maths.getDispresePos(centre, 1, 10)[0]).toBe(centre);
});

it('a curve ends at its last point, with its other fields, and ends what moved the object before', () => {
  effects.startFlicker(thing, 100);
  const ended: unknown[] = [];
  bezierAbs(thing, 100, { x: 0, y: 0 }, { x: 50, y: 80 }, null, { scaleX: 2 }, null, t => ended.push(t));
  // 96 is still short of the duration of 100; the next 16 carry it past the end.
  pass(96);
  expect(ended).toEqual([]);
  pass(16);
  expect([thing.x, thing.y, thing.scaleX, thing.alpha]).toEqual([50, 80, 2, 1]);
  expect(ended).toEqual([thing]);
});

it('a flight bows to the left with side 1, to the right with -1', () => {
  const farthest = (side: number) => {
    const object = new Group();
    // Start and end both have x 0, so whatever x is found at half time is the sideways bow alone.
    object.y = 400;
    effects.waveBezierAbs(object, { x: 0, y: 0 }, 320, 100, side);
    pass(160);
    return object.x;
  };
  expect(farthest(1)).toBeLessThan(-20);
  expect(farthest(-1)).toBeGreaterThan(20);
});

describe('a wobble', () => {
  it('swings in its first cycle without moving, and reports its end once', () => {
    let ends = 0;
    effects.shake(thing, 1, 10, 48, new CallFunc(() => ends++, thing));
    pass(48);
    expect([thing.rotation, thing.x]).toEqual([10, 100]);
    pass(96);
    expect([thing.rotation, thing.x, ends]).toEqual([0, 100, 1]);
  });

  it('begun anew in mid-swing comes to rest where the first began', () => {
    effects.shake(thing, 3, 10, 48);
    pass(48 * 4);
    // 98 shows that the next shake begins off the resting place, and must still come back to 100.
    expect(thing.x).toBe(98);
    effects.shake(thing, 1);
    pass(200);
    expect(thing.x).toBe(100);
    // Moved while at rest, the object has a new resting place, and the old 100 must not be brought
    // back.
    thing.x = 300;
    effects.shake(thing, 1);
    pass(200);
    expect(thing.x).toBe(300);
  });
});

it('a burst begins one tick later and reports the first arrival', () => {
  const other = new Group();
  let arrivals = 0;
  effects.burstUp({ x: 0, y: 0 }, [thing, other], new CallFunc(() => arrivals++, thing), 96);
  expect(thing.x).toBe(100);
  clock.step(16);
  expect(thing.x).toBe(0);
  pass(160);
  // Two objects fly, each to where it stood before, but the callback has counted one arrival.
  expect([thing.x, thing.y, arrivals]).toEqual([100, 50, 1]);
});

it('a shake ignores requests while it runs, and puts its target back on the tenth tick', () => {
  const shock = ShockUtils.getInstance();
  new Stage().addChild(thing);
  shock.shock(ShockUtils.SPRITE, thing);
  shock.shock(ShockUtils.MAP, new Group());
  const places = Array.from({ length: 10 }, () => {
    clock.step(16);
    return thing.x;
  });
  expect(places).toEqual([105, 95, 105, 105, 95, 105, 105, 95, 105, 100]);
  // One tick more shows that `step` has left the timer, as x stays put.
  clock.step(16);
  expect(thing.x).toBe(100);
});

it('greys the leaves below a group, but a skeleton as a whole', () => {
  class Skeleton extends Group {
    /**
     * `setGray` asks with `in`, so the mere presence of this field counts.
     */
    readonly filteredAsWhole = true;
  }
  const skeleton = thing.addChild(new Skeleton());
  const bone = skeleton.addChild(new Group());
  ShaderUtil.setGray2(thing, true);
  expect([thing.filters, skeleton.filters, bone.filters]).toEqual([null, ShaderUtil.GRAY_FILTERS, null]);
  expect(thing.touchEnabled).toBe(false);
  ShaderUtil.setGray2(thing, false);
  expect([skeleton.filters, thing.touchEnabled]).toEqual([null, true]);
});

import { beforeEach, describe, expect, test } from 'vitest';
import { type DisplayObject, Ev, Group, ImageSource, type Sprite } from '#engine';
import { picturesInUse } from '../assets/usage.ts';
import type { Armature } from './Armature.ts';
import type { AnimationData, ArmatureData, AtlasData, DisplayData } from './format.ts';
import { SkeletonClock } from './SkeletonClock.ts';
import { SkeletonFactory } from './SkeletonFactory.ts';

const atlas = (...names: string[]): AtlasData => ({
  name: 'atlas',
  imagePath: '',
  width: 100,
  height: 100,
  SubTexture: names.map((name, i) => ({ name, x: i * 10, y: 0, width: 10, height: 10 })),
});
const slots = (displays: Record<string, DisplayData[]>) => [
  { slot: Object.entries(displays).map(([name, display]) => ({ name, display })) },
];

/** An arm at (100, 0) with a hand 50 further on, both of which show pictures of 10 x 10. */
const doll = (animation: AnimationData[]): ArmatureData => ({
  name: 'doll',
  bone: [
    { name: 'arm', transform: { x: 100 } },
    { name: 'hand', parent: 'arm', transform: { x: 50 } },
  ],
  slot: [
    { name: 'sleeve', parent: 'arm' },
    { name: 'hand', parent: 'hand' },
    { name: 'ring', parent: 'hand', displayIndex: -1 },
  ],
  skin: slots({ sleeve: [{ name: 'red' }], hand: [{ name: 'open' }, { name: 'closed' }], ring: [{ name: 'red' }] }),
  animation,
});
const wave: AnimationData = {
  name: 'wave',
  duration: 24,
  bone: [
    {
      name: 'arm',
      rotateFrame: [
        { duration: 24, tweenEasing: 0 },
        { duration: 0, rotate: 90 },
      ],
    },
  ],
  slot: [{ name: 'hand', displayFrame: [{ duration: 12 }, { duration: 12, value: 1 }] }],
};
const rest: AnimationData = { name: 'rest', duration: 12, playTimes: 1 };

let factory: SkeletonFactory;
let armature: Armature;
beforeEach(() => {
  factory = new SkeletonFactory();
  factory.add({ name: 'doll', armature: [doll([wave, rest])] }, atlas('red', 'open', 'closed'), new ImageSource(99, 9));
  armature = factory.buildArmature('doll')!;
});

const slot = (name: string) => armature.getSlot(name)!;
/** Where the middle of a slot's 10 x 10 picture lies. */
function middle(name: string, size = 10): number[] {
  const p = slot(name)
    .display!.localMatrix()
    .apply(size / 2, size / 2);
  return [Math.round(p.x), Math.round(p.y)];
}
const picture = (name: string) => (slot(name).display as Sprite | null)?.texture;

describe('an animation', () => {
  test('moves the bones, and with them the pictures of their slots', () => {
    expect([middle('hand'), slot('ring').display]).toEqual([[150, 0], null]);
    armature.animation.play('wave');
    armature.advanceTime(0.5);
    expect(middle('hand')).toEqual([100 + 35, 35]);
    expect(picture('hand')).toBe(factory.findTexture('doll', 'closed'));
    armature.animation.play('rest');
    expect([middle('hand'), picture('hand')]).toEqual([[150, 0], factory.findTexture('doll', 'open')]);
  });

  test('reports the end of each round, and of the last', () => {
    const heard: string[] = [];
    for (const type of [Ev.LOOP_COMPLETE, Ev.COMPLETE]) {
      armature.on(type, e => heard.push(`${type} ${e.data.name} ${e.data.currentPlayTimes}`));
    }
    const state = armature.animation.play('wave', 2)!;
    for (let i = 0; i < 50; i++) armature.advanceTime(0.05);
    expect(heard).toEqual(['loopComplete wave 1', 'loopComplete wave 2', 'complete wave 2']);
    expect([state.isPlaying, state.currentTime, middle('hand')]).toEqual([false, 1, [100, 50]]);
    expect(armature.animation.play()).toMatchObject({ name: 'wave', playTimes: 0 });
    armature.animation.gotoAndPlayByTime('rest', 0.5, 1);
    armature.advanceTime(0.01);
    expect(heard.slice(3)).toEqual(['loopComplete rest 1', 'complete rest 1']);
  });

  test.each<[string, (a: Armature['animation']) => unknown, number]>([
    ['a time', a => a.gotoAndPlayByTime('wave', 0.5), 0.5],
    ['a progress', a => a.gotoAndPlayByProgress('wave', 0.25), 0.25],
    ['a frame', a => a.gotoAndPlayByFrame('wave', 12), 0.5],
    ['a frame to stop at', a => a.gotoAndStopByFrame('wave', 18), 0.75],
    ['a frame past the end', a => a.gotoAndStopByFrame('wave', 99), 1],
  ])('starts at %s, and shows it at once', (_, start, time) => {
    start(armature.animation);
    expect(armature.animation.lastState!.currentTime).toBeCloseTo(time);
    const angle = (time * Math.PI) / 2;
    expect(middle('hand')).toEqual([100 + Math.round(50 * Math.cos(angle)), Math.round(50 * Math.sin(angle))]);
  });

  test('fades in from where the armature stands', () => {
    armature.animation.gotoAndStopByFrame('wave', 24);
    armature.animation.fadeIn('rest', 1, 0.2);
    expect(middle('hand')).toEqual([100, 50]);
    armature.advanceTime(0.1);
    expect(middle('hand')).toEqual([125, 25]);
    armature.advanceTime(0.1);
    expect(middle('hand')).toEqual([150, 0]);
  });

  test('holds, runs evenly or along a curve between its keys', () => {
    const keys = (way: object) => [
      { duration: 10, ...way },
      { duration: 0, x: 100 },
    ];
    const moves = { hold: {}, even: { tweenEasing: 0 }, curve: { curve: [0.5, 0, 0.5, 1] } };
    const animation = Object.entries(moves).map(([name, way]) => ({
      name,
      duration: 10,
      bone: [{ name: 'arm', translateFrame: keys(way) }],
    }));
    factory.add({ name: 'ways', armature: [doll(animation)] }, atlas('red'), new ImageSource(9, 9));
    armature = factory.buildArmature('doll', 'ways')!;
    const xs = Object.keys(moves).map(name => {
      armature.animation.gotoAndStopByFrame(name, 3);
      return middle('sleeve')[0]! - 100;
    });
    expect(xs).toEqual([0, 30, 16]);
  });

  test('with cached frames moves in steps that all armatures share, and is drawn anew only then', () => {
    const group = new Group();
    const twins = [0, 1].map(() => group.addChild(factory.buildArmature('doll')!));
    for (const twin of twins) {
      twin.cachesFrames = true;
      twin.animation.play('wave');
    }
    const [first, second] = twins.map(twin => twin.getSlot('hand')!.display!);
    first!.dirty = 0;
    twins[0]!.advanceTime(0.04);
    expect(first!.dirty).toBe(0);
    for (const twin of twins) twin.advanceTime(0.02);
    expect(first!.dirty).not.toBe(0);
    expect(first!.localMatrix()).not.toEqual(second!.localMatrix());
    twins[1]!.advanceTime(0.04);
    expect(first!.localMatrix()).toEqual(second!.localMatrix());
  });
});

describe('a slot', () => {
  test("shows another skeleton's pictures in their own places", () => {
    const part: ArmatureData = {
      ...doll([]),
      name: 'glove',
      skin: slots({ hand: [{ name: 'glove', transform: { x: 20 }, pivot: { x: 0, y: 0 } }] }),
    };
    factory.add({ name: 'glove', armature: [part] }, atlas('glove'), new ImageSource(9, 9));
    expect(factory.replaceSlotDisplayList('glove', 'glove', 'hand', slot('hand'))).toBe(true);
    expect(factory.replaceSlotDisplayList('glove', 'glove', 'foot', slot('hand'))).toBe(false);
    expect([middle('hand'), picture('hand')]).toEqual([[175, 5], factory.findTexture('glove', 'glove')]);
    factory.remove('glove');
    armature.animation.gotoAndStopByFrame('wave', 11);
    expect(picture('hand')).toBeTruthy();
  });

  test('carries any display object by its anchor, and gives it back as it was', () => {
    const badge = Object.assign(new Group(), { x: 7, width: 10, height: 10, anchorX: 5, anchorY: 5 });
    const window = new Group();
    window.addChild(badge);
    slot('ring').display = badge;
    expect([badge.parent, middle('ring'), armature.getSlotByDisplay(badge)]).toEqual([
      armature,
      [150, 0],
      slot('ring'),
    ]);
    expect(armature.children.indexOf(badge)).toBe(2);
    window.addChild(badge);
    armature.animation.gotoAndStopByFrame('wave', 12);
    expect([badge.matrix, badge.x, slot('ring').display]).toEqual([null, 7, null]);
  });

  test('keeps a choice from outside until the animation comes to another display', () => {
    armature.animation.play('wave');
    slot('hand').displayIndex = -1;
    armature.advanceTime(0.4);
    expect(slot('hand').display).toBe(null);
    armature.advanceTime(0.2);
    expect(picture('hand')).toBe(factory.findTexture('doll', 'closed'));
  });

  test('that the animation hides lets an inserted object wait', () => {
    const blink = {
      name: 'blink',
      duration: 24,
      slot: [{ name: 'ring', displayFrame: [{ duration: 12, value: -1 }, {}] }],
    };
    factory.add({ name: 'doll', armature: [doll([blink])] }, atlas('red'), new ImageSource(9, 9));
    armature = factory.buildArmature('doll')!;
    armature.animation.play('blink');
    const badge = new Group();
    slot('ring').display = badge;
    expect(slot('ring').display).toBe(null);
    armature.advanceTime(0.5);
    expect(slot('ring').display).toBe(badge);
  });

  test('plays the armature that belongs to it, from its beginning each time that it shows', () => {
    const outer: ArmatureData = {
      name: 'pair',
      bone: [{ name: 'root', transform: { x: 10 } }],
      slot: [{ name: 'inner', parent: 'root' }],
      skin: slots({ inner: [{ name: 'doll', type: 'armature' }] }),
      animation: [{ name: 'still', duration: 100 }],
    };
    factory.add({ name: 'pair', armature: [outer, doll([wave])] }, atlas('red', 'open'), new ImageSource(9, 9));
    const pair = factory.buildArmature('pair')!;
    const inner = pair.getSlot('inner')!.display as Armature;
    pair.advanceTime(0.5);
    expect(inner.animation.lastState!.currentTime).toBe(0.5);
    pair.getSlot('inner')!.displayIndex = -1;
    pair.advanceTime(0.25);
    pair.getSlot('inner')!.displayIndex = 0;
    expect([inner.animation.lastState!.currentTime, inner.parent]).toEqual([0, pair]);
  });
});

test('an armature is touched only where it shows something, and knows its bounds', () => {
  Object.assign(armature, { x: 10, scaleX: -1 });
  expect([armature.hitTestPoint(-140, 0), armature.hitTestPoint(-120, 0)]).toEqual([true, false]);
  expect(armature.bounds).toEqual({ x: 95, y: -5, width: 60, height: 10 });
});

test('clocks have speeds of their own, and armatures may leave them from inside an event', () => {
  const clock = new SkeletonClock(2);
  const other = factory.buildArmature('doll')!;
  for (const a of [armature, other]) {
    a.animation.play('rest');
    clock.add(a);
    clock.add(a);
  }
  armature.on(Ev.COMPLETE, () => clock.remove(armature));
  clock.advanceTime(0.25);
  expect([other.animation.lastState!.isCompleted, clock.contains(armature), clock.contains(other)]).toEqual([
    true,
    false,
    true,
  ]);
});

test('disposing gives back what was hung in', () => {
  const badge: DisplayObject = new Group();
  slot('hand').display = badge;
  const group = new Group();
  group.addChild(armature);
  armature.dispose();
  expect([group.children.length, badge.parent, badge.matrix]).toEqual([0, null, null]);
});

test('its pictures are in use before any of them shows', () => {
  const { slot, ...others } = doll([]);
  const unseen = { ...others, name: 'unseen', slot: slot.map(one => ({ ...one, displayIndex: -1 })) };
  const source = new ImageSource(99, 9);
  factory.add({ name: 'unseen', armature: [unseen] }, atlas('red', 'open', 'closed'), source);
  expect([...picturesInUse(factory.buildArmature('unseen')!)]).toEqual([source]);
});

import { SingtonClass } from '#core/SingtonClass';
import { TimerMgr } from '#core/time/TimerMgr';
import type { ImageSource, Texture } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import type { AtlasData, SkeletonData } from '#engine/skeleton/format';
import { SkeletonClock } from '#engine/skeleton/SkeletonClock';
import { SkeletonFactory } from '#engine/skeleton/SkeletonFactory';
import type { Slot } from '#engine/skeleton/Slot';
import { AverageUtils } from './AverageUtils.ts';
import { DragonBonesArmature } from './DragonBonesArmature.ts';
import { DragonRes } from './res/DragonRes.ts';

declare module '#core/App' {
  interface Services {
    DragonBonesFactory: DragonBonesFactory;
  }
}

/**
 * Seconds. A longer step is a hitch or a rest in the background, and animations wait in place of jumping, unless there was
 * another one within so many ticks: on a phone as slow as that, time goes on in steps of this length.
 */
const LONGEST_STEP = 0.05;
const CALM = 20;

interface SkeletonFile {
  /** The skeleton's name in its own description, by which the runtime knows it. */
  dataName: string;
  source: ImageSource;
}

/** Builds armatures from the files of skeletons, and lets time pass for all of them. */
export class DragonBonesFactory extends SingtonClass {
  private readonly factory = new SkeletonFactory();
  /** The skeletons that the runtime has read. */
  private readonly files = new Map<string, SkeletonFile>();
  /** By their speed. */
  private readonly clocks = new Map<number, SkeletonClock>();
  private readonly averageUtils = new AverageUtils(50);
  private isPlay = false;
  /** Ticks since the last step that was too long. */
  private calm = CALM;

  constructor() {
    super();
    this.start();
  }

  /** The armature named like its skeleton; null, and an error on the console, when there is none. */
  makeArmature(skeletonName: string, dataName?: string, timeScale = 1): DragonBonesArmature | null {
    this.parse(skeletonName);
    const armature = this.factory.buildArmature(skeletonName, dataName);
    if (!armature) {
      console.error(`不存在Armature： ${skeletonName}`);
      return null;
    }
    const clock = this.clocks.get(timeScale) ?? new SkeletonClock(timeScale);
    this.clocks.set(timeScale, clock);
    return new DragonBonesArmature(armature, clock);
  }

  /** One that moves in 24 steps a second, which all armatures of the skeleton share. */
  makeFastArmature(skeletonName: string, dataName?: string, timeScale = 1): DragonBonesArmature | null {
    const made = this.makeArmature(skeletonName, dataName, timeScale);
    if (made) made.getArmature().cachesFrames = true;
    return made;
  }

  /** Forgets a skeleton's data; armatures that exist keep theirs. The picture goes only when asked for. */
  removeArmatureFile(skeletonName: string, dispose = false): void {
    const file = this.files.get(skeletonName);
    if (!file) return;
    this.files.delete(skeletonName);
    this.factory.remove(file.dataName, dispose);
  }

  getDragonTextureData(skeletonName: string, textureName: string): Texture | null {
    return this.factory.findTexture(this.files.get(skeletonName)?.dataName ?? skeletonName, textureName);
  }

  /** Fills a slot with what another skeleton's armature shows in its slot of this name. */
  replaceSlotDisplayList(skeletonName: string, armatureName: string, slotName: string, slot: Slot): boolean {
    const dataName = this.files.get(skeletonName)?.dataName ?? skeletonName;
    return this.factory.replaceSlotDisplayList(dataName, armatureName, slotName, slot);
  }

  start(): void {
    if (this.isPlay) return;
    this.isPlay = true;
    TimerMgr.getInstance().doTimer(1, 0, this.onEnterFrame, this, null, null, true);
  }

  stop(): void {
    this.isPlay = false;
    TimerMgr.getInstance().remove(this.onEnterFrame, this);
    this.averageUtils.clear();
  }

  private onEnterFrame(elapsed: number): void {
    this.averageUtils.push(elapsed);
    const step = Math.floor(this.averageUtils.getValue()) / 1000;
    const calm = this.calm++;
    if (step > LONGEST_STEP) {
      this.averageUtils.clear();
      this.calm = 0;
      if (calm >= CALM) return;
    }
    for (const clock of this.clocks.values()) clock.advanceTime(Math.min(step, LONGEST_STEP));
  }

  private parse(skeletonName: string): void {
    // Its picture may have been collected since.
    if (this.files.get(skeletonName)?.source.released === false) return;
    const find = <T>(ending: string) =>
      DragonRes.getRes<T>(skeletonName + ending) ?? resources.get<T>(skeletonName + ending);
    const data = find<SkeletonData>('_ske_json');
    const atlas = find<AtlasData>('_tex_json');
    const texture = find<Texture>('_tex_png');
    if (!texture) console.warn(`获取不到龙骨png名字=${skeletonName}`);
    if (!data) console.warn(`获取不到龙骨数据名字${skeletonName}`);
    if (!texture || !data || !atlas) return;
    if (data.name?.includes('ske')) {
      console.error(
        `龙骨文件${skeletonName}_ske.json导出异常，是否选择了异常的骨骼名${data.name},常规命名为${skeletonName}`,
      );
    }
    try {
      this.factory.add(data, atlas, texture.source);
      this.files.set(skeletonName, { dataName: data.name, source: texture.source });
    } catch (error) {
      console.error(`${skeletonName}: ${error}`);
    }
  }
}

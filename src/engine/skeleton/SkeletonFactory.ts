import { type ImageSource, Texture } from '../display/Texture.ts';
import { Armature } from './Armature.ts';
import type { ArmatureData, AtlasData, SkeletonData, SubTextureData } from './format.ts';
import { Rig } from './Rig.ts';
import type { Slot } from './Slot.ts';

/** Keeps the data of skeletons by name, and builds armatures from it. */
export class SkeletonFactory {
  private readonly skeletons = new Map<string, Skeleton>();
  private readonly atlases = new Map<string, Atlas>();

  /** Takes a skeleton's files. The atlas belongs to the skeleton of the same name. */
  add(data: SkeletonData, atlas: AtlasData, source: ImageSource): void {
    this.atlases.set(data.name, new Atlas(atlas, source));
    this.skeletons.set(data.name, new Skeleton(data, name => this.findTexture(data.name, name)));
  }

  has(skeletonName: string): boolean {
    return this.skeletons.has(skeletonName);
  }

  /** Forgets a skeleton; armatures that exist stay as they are. Its picture is released only when asked for. */
  remove(skeletonName: string, withPicture = false): void {
    if (withPicture) this.atlases.get(skeletonName)?.source.release();
    this.skeletons.delete(skeletonName);
    this.atlases.delete(skeletonName);
  }

  /** An armature by its name, from this skeleton or from the first one that has it; null when there is none. */
  buildArmature(armatureName: string, skeletonName?: string): Armature | null {
    const rig = this.findRig(armatureName, skeletonName);
    return rig && new Armature(rig);
  }

  /** A picture of the skeleton's atlas. */
  findTexture(skeletonName: string, textureName: string): Texture | null {
    return this.atlases.get(skeletonName)?.texture(textureName) ?? null;
  }

  /**
   * Fills a slot with what another armature shows in its slot of this name. The displays keep their pictures and their
   * own place on the bone. Gives false when there is no such slot.
   */
  replaceSlotDisplayList(skeletonName: string, armatureName: string, slotName: string, slot: Slot): boolean {
    const source = this.findRig(armatureName, skeletonName)?.slots.find(({ name }) => name === slotName);
    if (!source) return false;
    slot.displayList = source.displays;
    return true;
  }

  private findRig(armatureName: string, skeletonName?: string): Rig | null {
    if (skeletonName) return this.skeletons.get(skeletonName)?.rig(armatureName) ?? null;
    for (const skeleton of this.skeletons.values()) {
      const rig = skeleton.rig(armatureName);
      if (rig) return rig;
    }
    return null;
  }
}

class Skeleton {
  private readonly data: Map<string, ArmatureData>;
  private readonly rigs = new Map<string, Rig | null>();
  private readonly frameRate: number;

  constructor(
    data: SkeletonData,
    private readonly texture: (name: string) => Texture | null,
  ) {
    this.data = new Map(data.armature.map(armature => [armature.name, armature]));
    this.frameRate = data.frameRate ?? 24;
  }

  rig(name: string): Rig | null {
    const known = this.rigs.get(name);
    const data = this.data.get(name);
    if (known !== undefined || !data) return known ?? null;
    // One that contains itself finds nothing there.
    this.rigs.set(name, null);
    const rig = new Rig(data, this.frameRate, { texture: this.texture, rig: inner => this.rig(inner) });
    this.rigs.set(name, rig);
    return rig;
  }
}

class Atlas {
  private readonly parts: Map<string, SubTextureData>;
  private readonly textures = new Map<string, Texture>();

  constructor(
    data: AtlasData,
    readonly source: ImageSource,
  ) {
    this.parts = new Map(data.SubTexture.map(part => [part.name, part]));
  }

  /** Always the same one for a name. */
  texture(name: string): Texture | null {
    const known = this.textures.get(name);
    const part = this.parts.get(name);
    if (known || !part) return known ?? null;
    const { x, y, width, height, frameX = 0, frameY = 0, frameWidth = width, frameHeight = height } = part;
    const trim = { x: -frameX, y: -frameY, width: frameWidth, height: frameHeight };
    const texture = new Texture(this.source, { x, y, width, height, trim });
    this.textures.set(name, texture);
    return texture;
  }
}

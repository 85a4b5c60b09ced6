import { ClosetCatalogue } from '#config/outfits/ClosetCatalogue';
import { eClosetSlot, HAND_1 } from '#config/outfits/closetTypes';
import type { ClosetConf } from '#config/rows/closet';
import { Group } from '#engine';
import type { Slot } from '#engine/skeleton/Slot';
import type { DragonBonesArmature } from '../DragonBonesArmature.ts';
import { DragonBonesFactory } from '../DragonBonesFactory.ts';
import type { CommonDBEffect } from '../entities/CommonDBEffect.ts';

/** The body's own open hand, which a closed one takes the place of. */
const OPEN_HAND = 'body-hand-R_73750';

/** Puts parts into the slots of a body, and takes them out. */
export class BodySlots {
  /** Effects lie in front of her and behind her. */
  readonly effGrp_before = new Group();
  readonly effGrp_behind = new Group();
  /** Make-up that waits until her face is at rest. */
  private HidedMakeUpArr: Slot[] = [];

  constructor(private readonly body: DragonBonesArmature) {}

  /** Everything that waits for a garment waits without a picture. */
  cleanBlankSlot(bodyName: string): void {
    const blank = DragonBonesFactory.getInstance().getDragonTextureData(bodyName, 'blank');
    for (const slot of this.body.getArmature().slots) {
      const shown = slot.displayList[0];
      if (blank && shown && 'texture' in shown && shown.texture === blank) slot.displayList = [];
    }
  }

  /** Puts a part on. The same one may be put on again. */
  attach(part: number, entities: readonly CommonDBEffect[], isAgain: boolean): void {
    const row = ClosetCatalogue.getClosetConf(part);
    const filled = entities.flatMap(entity => this.changeSlot(entity, row));
    if (part === HAND_1) this.showOpenHand(false);
    if (isAgain) return;
    const isHidden = row.slot === eClosetSlot.CLS_MAKEUP && !this.isAtRest();
    for (const slot of filled) slot.displayIndex = isHidden ? -1 : 0;
    if (isHidden) this.HidedMakeUpArr.push(...filled);
  }

  takeOff(part: number, entities: readonly CommonDBEffect[]): void {
    const row = ClosetCatalogue.getClosetConf(part);
    for (const entity of entities) {
      const slots = this.slotsOf(entity, row);
      for (const slot of slots) slot.displayList = [];
      this.HidedMakeUpArr = this.HidedMakeUpArr.filter(slot => !slots.includes(slot));
      if (row.slot === eClosetSlot.CLS_EFFECT) entity.removeFromParent();
    }
    if (part === HAND_1) this.showOpenHand(true);
  }

  showMakeUp(): void {
    for (const slot of this.HidedMakeUpArr) slot.displayIndex = 0;
    this.HidedMakeUpArr = [];
  }

  /** Takes out the skeletons that hang in the body as a whole. */
  recover(entities: readonly CommonDBEffect[]): void {
    for (const { dbAni } of entities) {
      const slot = dbAni && this.body.getArmature().getSlotByDisplay(dbAni);
      if (slot) slot.displayList = [];
    }
  }

  /** Gives the body's slots that the skeleton fills. */
  private changeSlot(entity: CommonDBEffect, row: ClosetConf): Slot[] {
    if (isSub(entity, row) && row.slot === eClosetSlot.CLS_EFFECT) {
      this.layerOf(entity.dbName)?.addChild(entity);
      return [];
    }
    const slots = this.slotsOf(entity, row);
    if (isWhole(entity, row)) {
      for (const slot of slots) slot.display = entity.dbAni;
      return slots;
    }
    const { dbName } = entity;
    const factory = DragonBonesFactory.getInstance();
    for (const slot of slots) {
      if (!factory.replaceSlotDisplayList(dbName, dbName, slot.name, slot)) {
        console.error(`换装失败:${dbName}, slotName:${slot.name}`);
      } else if (slot.displayList.length && !slot.display) slot.displayIndex = 0;
    }
    return slots;
  }

  /** The body's slots that belong to a skeleton: one that takes it as a whole, or those named like its own. */
  private slotsOf(entity: CommonDBEffect, row: ClosetConf): Slot[] {
    const body = this.body.getArmature();
    if (!isWhole(entity, row)) {
      const names = entity.dbAni?.getArmature().slots.map(slot => slot.name) ?? [];
      return names.flatMap(name => {
        const slot = body.getSlot(name);
        if (!slot) console.error(`人物目标插槽丢失:${name},当前部分无法完成穿戴`);
        return slot ?? [];
      });
    }
    const name = row.tarSlot ?? ClosetCatalogue.getMultiDragonConf(row.id)?.[entity.dbName] ?? '';
    const slot = body.getSlot(name);
    if (!slot && row.slot !== eClosetSlot.CLS_EFFECT) console.error(`目标插槽缺失：${name}`);
    return slot ? [slot] : [];
  }

  private layerOf(skeletonName: string): Group | null {
    if (skeletonName.endsWith('1')) return this.effGrp_before;
    return skeletonName.endsWith('2') ? this.effGrp_behind : null;
  }

  private isAtRest(): boolean {
    return (this.body.getAnimation().lastState?.name ?? 'idle') === 'idle';
  }

  private showOpenHand(on: boolean): void {
    const hand = this.body.getArmature().getSlot(OPEN_HAND);
    if (hand) hand.displayIndex = on ? 0 : -1;
  }
}

/** It hangs in one slot with all its bones, and moves by itself. */
function isWhole(entity: CommonDBEffect, row: ClosetConf): boolean {
  return Boolean(row.tarSlot) || isSub(entity, row);
}

function isSub(entity: CommonDBEffect, row: ClosetConf): boolean {
  return row.subDragonList?.includes(entity.dbName) ?? false;
}

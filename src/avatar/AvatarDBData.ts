import { ClosetCatalogue } from '#config/outfits/ClosetCatalogue';
import { DEFAULT_PART, eClosetSlot, HAND_1 } from '#config/outfits/closetTypes';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { ObjectUtils } from '#core/ObjectUtils';
import { DBEffectData, type IDBEffectData } from './entities/DBEffectData.ts';

const { CLS_SKIRT, CLS_CLOTHES, CLS_PANTS, CLS_EFFECT, CLS_JEWELRY_OTHER } = eClosetSlot;

/**
 * What a character wears. Screens change it at any time; the avatar that was made from it follows at its next step.
 *
 * Hair and make-up are always worn, and either a dress or a top and a bottom: default parts fill the gaps. An item that
 * is held in the hand brings the pose of the hand with it.
 */
export class AvatarDBData extends DBEffectData {
  /** Wearing slot to clothes id. */
  partDic: Record<number, number> = { ...DEFAULT_PART };
  /** What the avatar has to do: 0 nothing, 1 follow a change, 2 draw every part again. */
  bChange = 0;
  /** Whether effects may be worn. */
  bShowClotheEff = false;
  /** What was taken off since the avatar asked last. */
  private _takeOffPart: number[] = [];

  initData(fields: Partial<AvatarDBData> | IDBEffectData): void {
    Object.assign(this, fields);
  }

  /** Wears one item. What it excludes is taken off. */
  setDress(id: number): void {
    const row = ClosetCatalogue.getClosetConf(id);
    if (!row || (row.slot === CLS_EFFECT && !this.bShowClotheEff) || this.partDic[row.slot] === id) return;
    const displaced = this.getPreId(row.slot);
    for (const other of displaced) this.empty(other);
    this.partDic[row.slot] = id;
    this.fillGaps();
    if (row.bChangeHand) this.partDic[CLS_JEWELRY_OTHER] = HAND_1;
    this.changed(displaced);
  }

  /** Wears the items one after the other; without any, takes everything off. Others that are worn stay. */
  setDressByArr(ids: readonly number[] | null | undefined): void {
    if (!ids?.length) return this.takeOffAllPart();
    for (const id of ids) this.setDress(id);
    if (!App.DeviceUtils?.isLocation) return;
    const left = ObjectUtils.values(this.partDic).filter(id => id > 0 && !ids.includes(id));
    if (left.length) {
      console.warn('注意异常，查看代码，setDressByArr调用之前，要移除掉不应该穿的部件', left);
    }
  }

  /** Takes off those of the items that are worn. */
  takeOffDress(ids: readonly number[]): void {
    const worn = Object.keys(this.partDic).flatMap(slot => this.getPreId(Number(slot)));
    const off = [...new Set(worn)].filter(id => ids.includes(id));
    if (!off.length) return;
    for (const id of off) this.empty(id);
    this.fillGaps();
    this.changed(off);
  }

  takeOffAllPart(): void {
    const off = Object.entries(this.partDic).filter(([slot, id]) => id !== DEFAULT_PART[Number(slot)]);
    this.partDic = { ...DEFAULT_PART };
    if (off.length) this.changed(off.map(([, id]) => id));
  }

  /** What an item in this slot takes the place of. */
  getPreId(slot: number): number[] {
    const excluded = slot === CLS_SKIRT ? [CLS_CLOTHES, CLS_PANTS] : isTopOrBottom(slot) ? [CLS_SKIRT] : [];
    const ids = [...excluded, slot].map(other => this.partDic[other]).filter(id => id !== undefined);
    const own = this.partDic[slot];
    if (own && ClosetCatalogue.getClosetConf(own)?.bChangeHand) ids.push(HAND_1);
    return ids;
  }

  /** What was taken off, and empties the list. */
  shiftTakeOffPart(): number[] {
    return this._takeOffPart.splice(0);
  }

  getTaskOfParts(): readonly number[] {
    return this._takeOffPart;
  }

  endChange(): void {
    this.bChange = 0;
  }

  forceUpdateRender(): void {
    this.bChange = 2;
  }

  private changed(off: readonly number[]): void {
    for (const id of off) if (!this._takeOffPart.includes(id)) this._takeOffPart.push(id);
    // Parts that must all be drawn again still must be.
    this.bChange ||= 1;
  }

  /** The hand's pose goes with the item that brought it. */
  private empty(id: number): void {
    const { slot, bChangeHand } = ClosetCatalogue.getClosetConf(id);
    if (this.partDic[slot] === id) delete this.partDic[slot];
    if (bChangeHand) delete this.partDic[CLS_JEWELRY_OTHER];
  }

  private fillGaps(): void {
    for (const [key, part] of Object.entries(DEFAULT_PART)) {
      const slot = Number(key);
      if (!this.partDic[slot] && !(isTopOrBottom(slot) && this.partDic[CLS_SKIRT])) this.partDic[slot] = part;
    }
  }
}

function isTopOrBottom(slot: number): boolean {
  return slot === CLS_CLOTHES || slot === CLS_PANTS;
}

registerClasses({ AvatarDBData });

import { ViewConf } from '#common/ViewConf';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { eClosetSlot } from '#config/outfits/closetTypes';
import { App } from '#core/App';
import { RandomUtils } from '#core/numbers/RandomUtils';
import { SingtonClass } from '#core/SingtonClass';
import { updateAvatarDbData } from '#core/utils/dressing';
import type { ClothesWallSceneView } from '../ClothesWallSceneView.ts';

export enum eAutoDress {
  DRESS_NULL = 0,
  /** A random piece in every slot. */
  DRESS_BAT = 1,
  /** One slot after the other. */
  DRESS_ONE = 2,
  DRESS_SUIT = 3,
}
const { DRESS_NULL, DRESS_BAT, DRESS_SUIT } = eAutoDress;
const { CLS_SKIRT, CLS_CLOTHES, CLS_PANTS } = eClosetSlot;

/**
 * For testers: dresses the avatar at home every few seconds. Nothing is worn twice before everything has been worn
 * once.
 */
export class AutoDressMgr extends SingtonClass {
  private dressType = DRESS_NULL;
  private delayTime = 0;
  /** The slots, or suits, that were asked for. */
  private allSlotsList: number[] = [];
  /** What is still to be worn: a list of clothes for each slot or suit. */
  private clothesArr: number[][] = [];
  /** What has been worn: by slot, by the list's position, or suit after suit. */
  private preClothesArr: number[][] = [];
  /** The list whose turn it is. */
  private oneMarkSlotIdx = 0;

  /** Several commands of one kind add up. 0 stands for every slot, or every suit that she owns. */
  setSlotList(slot: number, type: eAutoDress, seconds: number): void {
    if (!slot || type !== this.dressType) {
      this.allSlotsList = [];
      this.preClothesArr = [];
    }
    this.dressType = type;
    this.delayTime = seconds;
    if (!slot) this.allSlotsList = everythingFor(type);
    else if (!this.allSlotsList.includes(slot)) this.allSlotsList.push(slot);
    this.clothesArr = this.allSlotsList.map(type === DRESS_SUIT ? suitPieces : ownedPieces).filter(ids => ids.length);
    this.start();
  }

  start(): void {
    App.TimerMgr.remove(this.dressClothes, this);
    App.TimerMgr.doTimer(this.delayTime * 1000, 0, this.dressClothes, this);
    this.dressClothes();
  }

  stop(): void {
    this.dressType = DRESS_NULL;
    this.oneMarkSlotIdx = 0;
    this.allSlotsList = [];
    if (this.stage) this.stage.labAuto.visible = false;
    App.TimerMgr.remove(this.dressClothes, this);
  }

  private get stage(): ClothesWallSceneView | undefined {
    return App.ViewMgr.getView<ClothesWallSceneView>(ViewConf.ClothesWallSceneView.key);
  }

  dressClothes(): void {
    const ids = this.getDressClothes();
    const { stage } = this;
    if (!ids.length || !stage) {
      this.stop();
      App.TipsCtrl.popTip(ids.length ? '自动换装功能只允许在装扮界面中使用' : '没有足够的衣服更换');
      return;
    }
    stage.labAuto.visible = true;
    const { avatarDBData } = stage.avatarDBEffect;
    if (ids.length > 1) updateAvatarDbData(avatarDBData, ids);
    else avatarDBData.setDress(ids[0]!);
    this.remember(ids);
  }

  private remember(ids: number[]): void {
    if (this.dressType === DRESS_SUIT) this.preClothesArr.push(ids);
    else if (this.dressType === DRESS_BAT) for (const id of ids) this.worn(slotOf(id)).push(id);
    else {
      this.worn(this.oneMarkSlotIdx).push(...ids);
      this.oneMarkSlotIdx = (this.oneMarkSlotIdx + 1) % this.clothesArr.length;
    }
  }

  private worn(place: number): number[] {
    this.preClothesArr[place] ??= [];
    return this.preClothesArr[place];
  }

  /** What she wears next; nothing when there isn't anything. */
  getDressClothes(): number[] {
    if (!this.clothesArr.length) this.clothesArr = this.preClothesArr.splice(0);
    if (!this.clothesArr.length) return [];
    if (this.dressType === DRESS_BAT) return this.pickForEverySlot();
    if (this.dressType === DRESS_SUIT) return takeAny(this.clothesArr) ?? [];
    const list = this.clothesArr[this.oneMarkSlotIdx] ?? [];
    if (list.length) return [takeAny(list)!];
    // The next round begins with what she has worn longest ago, not with what she wears.
    list.push(...this.worn(this.oneMarkSlotIdx).splice(0));
    return list.splice(0, 1);
  }

  /** A dress, or a top and a bottom, never all of them. */
  private pickForEverySlot(): number[] {
    const has = (slot: eClosetSlot) => this.allSlotsList.includes(slot);
    const isPair = has(CLS_CLOTHES) && has(CLS_PANTS) && (!has(CLS_SKIRT) || Math.random() < 0.5);
    const excluded: number[] = isPair || !has(CLS_SKIRT) ? [CLS_SKIRT] : [CLS_CLOTHES, CLS_PANTS];
    const picked: number[] = [];
    for (const list of [...this.clothesArr].reverse()) {
      const at = RandomUtils.getInstance().limitInteger(0, list.length - 1);
      const id = list[at]!;
      const slot = slotOf(id);
      if (excluded.includes(slot)) continue;
      list.splice(at, 1);
      picked.push(id);
      // The last one of a slot brings back those before it, or has to do once more.
      if (!list.length) list.push(...this.worn(slot).splice(0));
      if (!list.length) list.push(id);
    }
    return picked;
  }
}

function everythingFor(type: eAutoDress): number[] {
  if (type === DRESS_SUIT) return App.getModel('DressUpModel').getHasSuitClothesList();
  return Object.values(eClosetSlot).filter(slot => typeof slot === 'number');
}

function suitPieces(suitId: number): number[] {
  return (ClosetConfHelp.getConfListBySuitId(suitId) ?? []).map(({ id }) => id);
}

function ownedPieces(slot: number): number[] {
  return (App.getModel('ClosetModel').getClothesDatasBySubType(slot) ?? []).map(({ id }) => id);
}

function slotOf(id: number): number {
  return ClosetConfHelp.getClosetConf(id).slot;
}

function takeAny<T>(list: T[]): T | undefined {
  return list.length ? list.splice(RandomUtils.getInstance().limitInteger(0, list.length - 1), 1)[0] : undefined;
}

import { type OpenedSystem, RoleEvents } from '#common/events/RoleEvents';
import { eSystemName, type SystemInfo } from '#config/SystemInfo';
import { AttrEnum } from '#core/AttrEnum';
import { Log } from '#core/Log';
import { RoleAttrConst } from '#core/RoleAttrConst';
import { equal } from '#core/utils/records';
import type { Texture } from '#engine';
import type { HeadFrame, SActorInfo, SInitBase, SUpdateLastDayPT } from '#proto/gen/actor';
import type { PropValue } from '#proto/gen/comm';

declare module '#core/App' {
  interface Models {
    RoleModel: RoleModel;
  }
}

type TextAttribute = AttrEnum.name | AttrEnum.sign;
type AttributeValue = number | string | undefined;

const MASKS: readonly AttrEnum[] = [AttrEnum.sysPreview, AttrEnum.nextSysPreview];

/** Who the player is: currencies, incomes, values, open systems, name, head and frame. */
export class RoleModel extends RoleEvents {
  /** Of the attributes 1 to 11 these are real numbers. */
  readonly AttrIsDouble: readonly number[] = [0, 0, 1, 0, 0, 0, 1, 1, 0, 0, 0];
  /** The systems that have opened or closed since the player came. The main screen takes them from here. */
  cacheOpenedSysIds: number[] = [];
  /** The first attributes are there. */
  bInit = false;
  /** Her own head picture. Whoever writes it tells of the change of `AttrEnum.head`. */
  roleHeadBitmapData: Texture | null = null;

  private readonly attributes: Record<string, AttributeValue> = {};
  private headFrames: readonly HeadFrame[] = [];
  private lastDay: SUpdateLastDayPT | undefined;

  /** Nothing for an attribute that has never been told. */
  attrValue(attribute: Exclude<AttrEnum, TextAttribute>): number | undefined;
  attrValue(attribute: TextAttribute): string | undefined;
  attrValue(attribute: AttrEnum): AttributeValue;
  attrValue(attribute: number): AttributeValue {
    return this.attributes[AttrEnum[attribute]!];
  }

  /** True when that changed anything. */
  setAttrValue(attribute: number, value: AttributeValue): boolean {
    const name = AttrEnum[attribute];
    if (name === undefined) {
      console.error(`发现未定义的属性：${attribute}`);
      return false;
    }
    const old = this.attributes[name];
    this.attributes[name] = value;
    if (equal(old, value)) return false;
    this.dispatch(RoleAttrConst.getAttrEvent(attribute), value);
    const mask = MASKS.indexOf(attribute);
    if (mask >= 0) this.tellSystems(Number(old ?? 0), Number(value ?? 0), 32 * mask);
    return true;
  }

  // ---- what the server tells

  /** The first eleven attributes come by their positions, the others by their names. */
  initBase({ propSet, propSetDouble, ...named }: SInitBase): void {
    const integers = propSet.values();
    const reals = propSetDouble.values();
    let changed = false;
    this.AttrIsDouble.forEach((isReal, i) => {
      changed = this.setAttrValue(i + 1, (isReal ? reals : integers).next().value) || changed;
    });
    for (const [name, value] of Object.entries(named)) {
      const attribute = AttrEnum[name as keyof typeof AttrEnum] ?? name;
      changed = this.setAttrValue(attribute, value) || changed;
    }
    if (changed) this.dispatch(RoleModel.ROLE_ATTR_CHANGE);
    this.bInit = true;
  }

  updateAttrsValue(values: readonly PropValue[]): void {
    for (const { type, value, vDouble } of values) {
      this.setAttrValue(type, this.AttrIsDouble[type - 1] ? vDouble : value);
    }
  }

  updateLastDayPT(income: SUpdateLastDayPT): void {
    this.lastDay = income;
    this.dispatch(RoleModel.UPDATA_LASTDAY_PT, income);
  }

  getLastDayPT(coin: 'goldPT' | 'starPT'): number | undefined {
    return this.lastDay?.[coin];
  }

  updateActorInfo(card: SActorInfo): void {
    this.dispatch(RoleModel.UPDATA_ACTOR_INFO, card);
  }

  setHeadFrameList(list: readonly HeadFrame[]): void {
    this.headFrames = list;
    this.dispatch(RoleModel.UPDATE_HEAD_FRAME_LIST);
  }

  /** A frame that she owns. */
  getHeadFrame(frame: number): HeadFrame | undefined {
    return this.headFrames.find(({ headFrame }) => headFrame === frame);
  }

  /** Each bit of a mask is a system, from `first + 1` on. */
  private tellSystems(old: number, mask: number, first: number): void {
    const changes: OpenedSystem[] = [];
    for (let bit = 0; bit < 32; bit++) {
      if (!(((old ^ mask) >>> bit) & 1)) continue;
      const sysId = first + bit + 1;
      if (this.bInit) this.cacheOpenedSysIds.push(sysId);
      changes.push({ sysId, sysName: eSystemName[sysId as SystemInfo], opened: ((mask >>> bit) & 1) === 1 });
    }
    if (!changes.length) return;
    Log.trace('系统开启:', changes);
    this.dispatch(RoleModel.UPDATE_SYS_OPEN_STATE, changes);
  }
}

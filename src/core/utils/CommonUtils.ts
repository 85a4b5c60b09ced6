/*
 * Gathers helpers from separate modules into static fields of one class, so that callers need a
 * single import. The fields refer to the modules' own functions, and whatever state those share,
 * such as the measuring label, lives outside this class. A few small helpers without a module of
 * their own are written out at the end; of these, only the number shortener asks a service, for
 * its default unit.
 */
import type { ViewConfEntry } from '#common/ViewConf';
import { App } from '../App.ts';
import type { CallFunc } from '../CallFunc.ts';
import * as effectSlots from '../effects/effectSlots.ts';
import * as numbers from '../numbers/numberTexts.ts';
import { SingtonClass } from '../SingtonClass.ts';
import * as parsing from '../texts/parsing.ts';
import * as textSize from '../texts/textSize.ts';
import { BattleDataVo } from './BattleDataVo.ts';
import { ColorUtil } from './ColorUtil.ts';
import * as curtain from './curtain.ts';
import * as diamonds from './diamonds.ts';
import * as dressing from './dressing.ts';
import { getItemName } from './itemName.ts';
import * as records from './records.ts';
import * as touch from './touch.ts';

/**
 * Merges the type into the services of App; it creates no instance.
 */
declare module '#core/App' {
  interface Services {
    CommonUtils: CommonUtils;
  }
}

/** A request to open a window, kept while the window has to wait. */
export interface ViewParam {
  conf: ViewConfEntry;
  param: unknown[] | null;
  closeCb: CallFunc | null;
}

/** What every feature shares, under one name. Each subject has its own file. */
export class CommonUtils extends SingtonClass {
  static readonly equal = records.equal;
  /**
   * The value must not lead back to itself, as the copying follows every field without remembering
   * where it has been. Functions are passed on as they are.
   */
  static readonly deepCopy = records.deepCopy;
  static readonly isNullObject = records.isNullObject;
  static readonly httpStr2Obj = parsing.httpStr2Obj;
  static readonly strDataAryToAry = parsing.strDataAryToAry;
  static readonly strAward2GoodList = parsing.strAward2GoodList;

  static readonly overLengthChangeEx = numbers.overLengthChangeEx;
  static readonly transNumber = numbers.transNumber;
  static readonly num2BitMapStr = numbers.num2BitMapStr;
  static readonly floatToNumber = numbers.floatToNumber;
  static readonly int64ToNumber1 = numbers.int64ToNumber1;
  static readonly int64ToNumber2 = numbers.int64ToNumber2;

  static readonly lock = touch.lock;
  static readonly unlock = touch.unlock;
  static readonly addButtonShader = touch.addButtonShader;
  static readonly addButtonClickSound = touch.addButtonClickSound;
  static readonly addTouchEff = touch.addTouchEff;

  static readonly getSizeLabel = textSize.getSizeLabel;
  static readonly getTextSize = textSize.getTextSize;
  static readonly getTextSizeByUI = textSize.getTextSizeByUI;
  static readonly getHtmlTextSize = textSize.getHtmlTextSize;
  static readonly createTextFieldByLabel = textSize.createTextFieldByLabel;
  static readonly addLableStrokeColor = textSize.addLableStrokeColor;

  /**
   * The curtain is looked up by name among the children of the interface stage, so these three
   * need no variable to share it.
   */
  static readonly guoChangEff = curtain.guoChangEff;
  static readonly checkHasGuoChange = curtain.checkHasGuoChange;
  static readonly removeGuoChangeEff = curtain.removeGuoChangeEff;

  static readonly openDiamonds = diamonds.openDiamonds;
  static readonly openDiamondNotEnoughView = diamonds.openDiamondNotEnoughView;
  static readonly getItemName = getItemName;

  static readonly getDBEffectData = dressing.getDBEffectData;
  static readonly copyCommonDBEffect = dressing.copyCommonDBEffect;
  static readonly checkDbEffectReady = dressing.checkDbEffectReady;
  /**
   * A garment made of several skeletons counts as loaded only when each of them is; the skeleton
   * passed in matters only if there is no such list.
   */
  static readonly checkClothePreLoaded = dressing.checkClothePreLoaded;
  /**
   * Takes off a single garment, or a top and bottom together, by themselves. Any other set of
   * unwanted garments strips the avatar before the wanted ones are put on.
   */
  static readonly updateAvatarDbData = dressing.updateAvatarDbData;
  static readonly slotInsertPic = effectSlots.slotInsertPic;
  static readonly slotInsertCom = effectSlots.slotInsertCom;

  /**
   * The parameters are derived from the constructor, so a change there shows up at the callers of
   * this method.
   */
  static getBattleDataVo(...fields: ConstructorParameters<typeof BattleDataVo>): BattleDataVo {
    return new BattleDataVo(...fields);
  }

  static getViewParam(conf: ViewConfEntry, param: unknown[] | null = null, closeCb: CallFunc | null = null): ViewParam {
    // Holds the very list it was given, so later changes to that list show in the request.
    return { conf, param, closeCb };
  }

  static findIndex<T>(list: readonly T[], matches: (element: T) => boolean): number {
    // Passes on the element alone, so a function with further optional parameters does not receive
    // the index by accident. Gives -1 if nothing matches.
    return list.findIndex(element => matches(element));
  }

  /** A copy of the first that matches. */
  static find<T>(list: readonly T[], matches: (element: T) => boolean): T | null {
    // Gives null, not undefined, if nothing matches. Changes to the copy do not reach the list,
    // and an instance of a class comes back without its methods.
    return records.deepCopy(list.find(element => matches(element)) ?? null);
  }

  static NumberStringCompress(n: number, unit?: string): number | string {
    // Below 100000 the number itself comes back, not a text. Above, the rest is cut off, not
    // rounded: 129999 becomes 12 and the unit.
    return n < 1e5 ? n : `${Math.floor(n / 1e4)}${unit ?? App._T.find('TEN_THOUSAND')}`;
  }

  /** The colour of the schedule's three attributes. */
  static getAttrColor(kind: number): number {
    if (kind === 1) return ColorUtil.SCHEDULE_TEXT1;
    // Every kind other than 1 and 3 gets the second colour, unknown ones included.
    return kind === 3 ? ColorUtil.SCHEDULE_TEXT3 : ColorUtil.SCHEDULE_TEXT2;
  }

  static getTextByAssess(grade: number): string {
    // The grade is the index: 1 gives E and 7 gives SSS. Grade 0 and those outside the list give
    // an empty text.
    return ['', 'E', 'D', 'C', 'B', 'A', 'S', 'SSS'][grade] ?? '';
  }

  static isDefaultAvatarID(id: number): boolean {
    return id === 1290001 || id === 1290002;
  }
}

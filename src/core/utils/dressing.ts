import type { AvatarDBData as Outfit } from '#avatar/AvatarDBData';
import { resources } from '#engine/assets/ResourceLoader';
import type { Callback } from '../CallFunc.ts';
import { needClass } from '../findClass.ts';
import { ObjectUtils } from '../ObjectUtils.ts';
import { ArrayUtils } from './ArrayUtils.ts';

type DBEffectData = InstanceType<ReturnType<typeof needClass<'DBEffectData'>>>;
type CommonDBEffect = InstanceType<ReturnType<typeof needClass<'CommonDBEffect'>>>;

/** Kinds of skeletons. Bodies and their parts are kept in a store of their own. */
const BODY = 1;
const PART = 2;
const EFFECT = 6;
/** The slots that a dress fills both. */
const TOP_SLOT = 4;
const BOTTOM_SLOT = 5;

/** What is asked of an avatar's outfit. */
type AvatarDBData = Pick<Outfit, 'partDic' | 'takeOffDress' | 'takeOffAllPart' | 'setDressByArr'>;

/** Describes an effect that plays `loopTime` times and calls back at the end of every round. */
export function getDBEffectData(
  name: string,
  onceCB: Callback | null = null,
  onceTar: object | null = null,
  autoClean = true,
  loopTime = 1,
): DBEffectData {
  const data = new (needClass('DBEffectData'))();
  return Object.assign(data, { dbName: name, dbType: EFFECT, autoClean, loopTime, onceCB, onceTar });
}

/** Another skeleton after the same description, whose files must be loaded. It calls nobody back. */
export function copyCommonDBEffect(description: DBEffectData): CommonDBEffect {
  const data = new (needClass('DBEffectData'))();
  ObjectUtils.clone(data, description);
  data.onceTar = data.onceCB = data.funcObj = data.loadCompleteCallFunc = null;
  const effect = new (needClass('CommonDBEffect'))(data, false);
  effect.bRecommend = true;
  effect.onLoadCompleted(description.dbName);
  return effect;
}

/** Whether the three files of a skeleton are loaded. */
export function checkDbEffectReady(name: string, kind: number): boolean {
  const inStore = kind === BODY || kind === PART;
  const find = (key: string) => (inStore ? needClass('DragonRes').getRes(key) : resources.get(key));
  return ['_ske_json', '_tex_json', '_tex_png'].every(file => Boolean(find(name + file)));
}

export function checkClothePreLoaded(clothesId: number, skeleton: string): boolean {
  const parts = needClass('ClosetConfHelp').getMultiDragonConf(clothesId);
  return (parts ? Object.keys(parts) : [skeleton]).every(name => checkDbEffectReady(name, PART));
}

/** Dresses an avatar in exactly these garments. One that wears them already is left alone. */
export function updateAvatarDbData(avatar: AvatarDBData, ids: readonly number[]): void {
  const worn = Object.values(avatar.partDic).filter(Boolean);
  const [notWanted, notWorn] = ArrayUtils.getInstance().filterDifferentValue(worn, ids);
  const off = notWanted.filter(id => id > 0);
  if (off.length === 1 || isTopAndBottom(avatar, off)) avatar.takeOffDress(off);
  else if (off.length) avatar.takeOffAllPart();
  if (off.length || notWorn.length) avatar.setDressByArr(ids);
}

function isTopAndBottom({ partDic }: AvatarDBData, ids: readonly number[]): boolean {
  return ids.length === 2 && ids.includes(partDic[TOP_SLOT]!) && ids.includes(partDic[BOTTOM_SLOT]!);
}

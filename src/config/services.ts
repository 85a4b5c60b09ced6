import { registerClasses } from '#core/classes';
import { AchieveConfHelp } from './AchieveConfHelp.ts';
import { ActorCommConfHelp } from './ActorCommConfHelp.ts';
import { AdPosIdConfigHelp } from './AdPosIdConfigHelp.ts';
import { AirshipConfHelp } from './AirshipConfHelp.ts';
import { ClosetConfHelp } from './ClosetConfHelp.ts';
import { ClothesEffSettingConfHelp } from './ClothesEffSettingConfHelp.ts';
import { CloudConfHelp } from './CloudConfHelp.ts';
import { ConfigUtil } from './ConfigUtil.ts';
import { CreateRoleConfHelp } from './CreateRoleConfHelp.ts';
import { DressUpConfHelp } from './DressUpConfHelp.ts';
import { FcmConfHelp } from './FcmConfHelp.ts';
import { GetWayConfHelp } from './GetWayConfHelp.ts';
import { GiftGameAwardConfHelp } from './GiftGameAwardConfHelp.ts';
import { GiftItemConfHelp } from './GiftItemConfHelp.ts';
import { GuideConfHelp } from './GuideConfHelp.ts';
import { HeadFrameConfHelp } from './HeadFrameConfHelp.ts';
import { I18NUtil } from './I18NUtil.ts';
import { ItemConfHelp } from './ItemConfHelp.ts';
import { MusicConfHelp } from './MusicConfHelp.ts';
import { QuestConfHelp } from './QuestConfHelp.ts';
import { RuleDesConfHelp } from './RuleDesConfHelp.ts';
import { SceneObjectConfHelp } from './SceneObjectConfHelp.ts';
import { ShopGoodsConfHelp } from './ShopGoodsConfHelp.ts';
import { TargetConfHelp } from './TargetConfHelp.ts';
import { UIOperationConfHelp } from './UIOperationConfHelp.ts';
import { UseWayConfHelp } from './UseWayConfHelp.ts';
import { WishConfHelp } from './WishConfHelp.ts';

/** Tables and texts, for `App.provide`. */
export const configServices = {
  _C: () => ConfigUtil.getInstance(),
  _T: () => I18NUtil.getInstance(),
};

/** Found by their names, from below and by whoever has them build their lookups. */
registerClasses({
  AchieveConfHelp,
  ActorCommConfHelp,
  AdPosIdConfigHelp,
  AirshipConfHelp,
  ClosetConfHelp,
  ClothesEffSettingConfHelp,
  CloudConfHelp,
  CreateRoleConfHelp,
  DressUpConfHelp,
  FcmConfHelp,
  GetWayConfHelp,
  GiftGameAwardConfHelp,
  GiftItemConfHelp,
  GuideConfHelp,
  HeadFrameConfHelp,
  ItemConfHelp,
  MusicConfHelp,
  QuestConfHelp,
  RuleDesConfHelp,
  SceneObjectConfHelp,
  ShopGoodsConfHelp,
  TargetConfHelp,
  UIOperationConfHelp,
  UseWayConfHelp,
  WishConfHelp,
});

import { AutoDressMgr } from './AutoDressMgr.ts';
import { ClientDressUpItemSelector } from './ClientDressUpItemSelector.ts';
import { ClientDressUpView } from './ClientDressUpView.ts';
import { ClothesWallSceneView } from './ClothesWallSceneView.ts';
import { DressUpHeadPictureView } from './DressUpHeadPictureView.ts';
import { DressUpPlanItemRenderSkin } from './DressUpPlanItemRenderSkin.ts';
import { DressUpSuitEditor } from './DressUpSuitEditor.ts';
import { DressUpTipsView } from './DressUpTipsView.ts';
import { DressUpView } from './DressUpView.ts';

export default {
  ClothesWallSceneView,
  ClientDressUpView,
  ClientDressUpItemSelector,
  DressUpView,
  DressUpSuitEditor,
  DressUpPlanItemRenderSkin,
  DressUpHeadPictureView,
  DressUpTipsView,
  AutoDressMgr,
};

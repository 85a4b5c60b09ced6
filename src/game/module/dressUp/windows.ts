import { ClothesWallSceneView } from './ClothesWallSceneView.ts';
import { ClientDressUpItemSelector } from './client/ClientDressUpItemSelector.ts';
import { ClientDressUpView } from './client/ClientDressUpView.ts';
import { DressUpSuitEditor } from './DressUpSuitEditor.ts';
import { DressUpTipsView } from './DressUpTipsView.ts';
import { DressUpView } from './DressUpView.ts';
import { DressUpHeadPictureView } from './headPicture/DressUpHeadPictureView.ts';
import { AutoDressMgr } from './plans/AutoDressMgr.ts';
import { DressUpPlanItemRenderSkin } from './plans/DressUpPlanItemRenderSkin.ts';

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

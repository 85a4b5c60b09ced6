import type { Button, Group, Image, Label } from '#engine';
import type { DressUpItemSelector } from '../DressUpItemSelector.ts';

/** What the skin of a `ContestEditor` has: `ContestRoom` of #skins/contestEditor lays it out. */
export interface ContestParts {
  backdrop: Group;
  content: Group;
  grpStage: Group;
  grpBulbs: Group;
  grpPosition: Group;
  /** Everything but her. */
  grpBrowse: Group;
  /** The room beside the controls, where taps go to the sheet. */
  grpImage: Group;
  viewItemSelector: DressUpItemSelector;
  labThemeNum: Label;
  labStrength: Label;
  labJewelryNum: Label;
  imgSearch: Image;
  btnBack: Button;
  btnLately: Button;
  btnPrev: Button;
  btnNext: Button;
  btnBrowse: Button;
  btnSearch: Button;
  btnClearSuit: Button;
  btnCard: Button;
}

/*
 * Fills the shared contest room with the carried cards and an action labelled 保存.
 */
import { skin } from '#engine/skin';
import { CarriedCards, ContestActions, ContestRoom } from '#skins/contestEditor';

skin(
  'MatchTrialClothesTipsViewSkin',
  <skin>
    <ContestRoom signs={<CarriedCards />} actions={<ContestActions next="保存" />} />
  </skin>,
);

import { color, skin } from '#engine/skin';

const Cell = () => (
  <skin width={120} height={156}>
    <component id="slot" class="SlotItem" />
    <label id="labName" style="caption" textColor={color.plum[700]} horizontalCenter={0} bottom={7} maxWidth={132} />
  </skin>
);

skin('BusinessScoreRewardItemListSkin', <Cell />);
skin('BusinessScoreTipsInfoItemListSkin', <Cell />);

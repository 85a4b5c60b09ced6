import { FULL, skin } from '#engine/skin';

skin(
  'ClothesAddSuitItemTipsViewSkin',
  <skin>
    <group width={460} height={112} horizontalCenter={0} top={0}>
      <image source="kit_json.card_raised" {...FULL} />
      <component id="slot" class="SlotItemSuit" width={88} height={88} left={12} verticalCenter={0} />
      <label id="labName" style="strong" left={120} top={18} />
      <component
        id="eProgressBar"
        class="ProgressBarEx"
        skinName="ProgressBarTextSkin"
        bgSoure="kit_json.bar_track"
        thumbSoure="kit_json.bar_blush"
        left={120}
        right={24}
        bottom={20}
      />
    </group>
  </skin>,
);

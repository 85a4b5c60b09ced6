import { FULL, skin } from '#engine/skin';

const A = 'assets/ui/battleScreen/';

skin(
  'ScoreAnimTipsViewSkin',
  <skin touchEnabled>
    <group id="backdrop">
      <image source={`${A}zd_bg_01.jpg`} fillMode="cover" {...FULL} />
      <image
        id="eLightImage"
        source="assets/ui/places/gifts/rays.png"
        width={1100}
        height={1100}
        horizontalCenter={0}
        top={60}
      />
      <group id="grpPosition" horizontalCenter={0} />
      <image id="eUpImage" source={`${A}pic_di.jpg`} fillMode="repeat" left={0} right={0} />
      <image id="eDownImage" source={`${A}pic_di.jpg`} fillMode="repeat" left={0} right={0} />
    </group>
    <component
      id="eProgress"
      class="ProgressBarEx"
      skinName="ProgressBarExSkin"
      thumbSoure="kit_json.bar_gold"
      bgSoure="kit_json.bar_track"
      horizontalCenter={0}
      width={560}
      bottom={120}
    />
  </skin>,
);

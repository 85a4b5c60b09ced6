import { color, FULL, opacity, skin } from '#engine/skin';
import { GarmentTitle, Stars, SuitName } from '../garment.tsx';

skin(
  'ClothesGetNewTipsViewSkin',
  <skin>
    <component class="Shade" depth={opacity.veil} />
    <group id="grpImage" width={560} height={742} horizontalCenter={0} verticalCenter={0}>
      <group horizontalCenter={0} top={-40} layout={{ type: 'horizontal', gap: 16, verticalAlign: 'middle' }}>
        <image source="kit_json.sparkle" />
        <label style="title" textColor={color.white} text="恭喜获得" />
        <image source="kit_json.sparkle" />
      </group>
      <image id="imgBack" />
      <component id="mcEff" class="MovieClip" x={0} y={130} />
      <image id="imgShow" width={330} height={330} horizontalCenter={0} top={72} />
      <image id="imgBox" source="assets/ui/clothes/gift/front.png" />

      <group width={440} height={176} horizontalCenter={0} top={566}>
        <image source="kit_json.tag" {...FULL} />
        <image source="kit_json.tag_ribbon" horizontalCenter={0} top={-62} />
        <GarmentTitle horizontalCenter={0} top={54} />
        <group horizontalCenter={0} top={108} layout={{ type: 'horizontal', gap: 14, verticalAlign: 'middle' }}>
          <image id="imgAttr" width={44} height={44} />
          <Stars />
          <SuitName />
        </group>
      </group>
    </group>
    <group id="grpTouchClose" horizontalCenter={0} bottom={160} touchEnabled={false}>
      <label style="label" textColor={color.cream[200]} text="点击空白处继续" />
    </group>
  </skin>,
);

import { color, FULL, role, skin } from '#engine/skin';

const SHADE = { fill: '#2E1730', alpha: 0.72 } as const;

/** The adviser looks over her words. */
const SPEECH = { width: 672, height: 560 };

skin(
  'NewGuideViewSkin',
  <skin>
    <group id="grpDrawMark" {...FULL} touchEnabled={false} touchChildren={false}>
      {[0, 1, 2, 3].map(() => (
        <rect {...SHADE} width={0} height={0} />
      ))}
      <image id="imgHole" source="assets/ui/places/guide/hole.png" />
    </group>
    <group id="grpMark" {...FULL} touchEnabled={false}>
      {[0, 1, 2, 3].map(() => (
        <rect fill="#FF0000" width={0} height={0} touchEnabled />
      ))}
    </group>
    <group id="grpGuideArea" />
    <group
      id="grpLightEffContent"
      width={220}
      height={220}
      anchorX={110}
      anchorY={110}
      touchEnabled={false}
      touchChildren={false}
    >
      <component id="effYuan" class="MovieClipSetter" playOnAdd={false} autoRemove={false} {...FULL} />
    </group>
    <group id="grpNpc" {...SPEECH} touchEnabled={false} touchChildren={false}>
      {/* Down to the white edge of the box, through which she would show. */}
      <group left={-80} top={0} width={560} height={386} clip={{ x: 0, y: 0, width: 560, height: 386 }}>
        <image source="assets/ui/places/guide/adviser.png" />
      </group>
      <image source="kit_json.dialogue" left={0} right={0} bottom={0} height={180} />
      <group left={34} bottom={154} height={56}>
        <image source="kit_json.name" width={150} />
        <label style="button" textColor={color.white} text="小桃" left={30} top={14} />
      </group>
      <label id="labContent" style="dialogue" textColor={role.text} left={44} right={44} bottom={32} height={104} />
    </group>
    <group id="grpArrowContent" touchEnabled={false} touchChildren={false}>
      <image
        id="imgArrow"
        source="assets/ui/places/guide/hand.png"
        width={126}
        height={162}
        anchorX={47}
        anchorY={5}
        rotation={-122}
      />
    </group>
  </skin>,
);

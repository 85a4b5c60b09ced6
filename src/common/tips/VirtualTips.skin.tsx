import { role, skin } from '#engine/skin';

skin(
  'VirtualTipsSkin',
  <skin>
    <rect id="touchBg" alpha={0} left={0} right={0} top={0} bottom={0} />
    <group id="grpTips" width={320}>
      <group id="grpDi" left={0} right={0} top={0} bottom={0}>
        <image source="kit_json.card_raised" left={0} right={0} top={0} bottom={0} />
        <image id="imgJt" source="kit_json.bubble_tip" bottom={-18} />
      </group>
      <group
        left={24}
        right={24}
        top={20}
        bottom={20}
        layout={{ type: 'vertical', gap: 12, horizontalAlign: 'center' }}
      >
        <group id="grpName">
          <label id="labName" style="strong" textAlign="center" width={272} />
        </group>
        <label id="labDes" style="label" textColor={role.textLong} percentWidth={100} />
      </group>
    </group>
  </skin>,
);

/*
 * Lays out a bubble of fixed width whose height follows its texts, over an unseen sheet that fills
 * the screen. Card and arrow have a group of their own, so the window can flip them without
 * turning the texts over.
 */
import { FULL, role, skin } from '#engine/skin';

skin(
  'VirtualTipsSkin',
  <skin>
    <rect id="touchBg" alpha={0} {...FULL} />
    <group id="grpTips" width={320}>
      <group id="grpDi" {...FULL}>
        <image source="kit_json.card_raised" {...FULL} />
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

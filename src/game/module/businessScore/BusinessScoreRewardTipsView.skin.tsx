import { color, FULL, role, skin } from '#engine/skin';
import { Popup } from '#skins/frames';

skin(
  'BusinessScoreRewardTipsViewSkin',
  <skin>
    <Popup height={940} dismiss>
      <label id="labProgress" style="label" textColor={role.textSoft} horizontalCenter={0} top={122} />
      <scroller id="scroller" left={24} right={24} top={166} bottom={32} scrollPolicyX="off">
        <list id="list" itemRenderer="BusinessScoreRewardList" layout={{ type: 'vertical' }} />
      </scroller>
    </Popup>
  </skin>,
);

const LINE = 40;

/** A stage, on the line that leads through all of them. */
skin(
  'BusinessScoreRewardListSkin',
  <skin width={572} height={163}>
    <image id="imgTrack" x={LINE - 6} width={12} />
    <image id="imgFill" x={LINE - 6} width={12} />
    <group left={LINE - 20} top={61} width={40} height={40}>
      <rect fill={color.cream[300]} radius={20} {...FULL} />
      <image id="imgTaken" source="kit_json.tick" {...FULL} />
    </group>
    <group left={84} right={0} top={6} bottom={6}>
      <image source="kit_json.well" {...FULL} />
      <label id="labStage" style="strong" textColor={role.text} left={20} verticalCenter={0} />
      <list
        id="listAwards"
        itemRenderer="SlotItemHaveName"
        right={8}
        verticalCenter={0}
        scaleX={0.8}
        scaleY={0.8}
        layout={{ type: 'horizontal', gap: 12 }}
      />
    </group>
  </skin>,
);

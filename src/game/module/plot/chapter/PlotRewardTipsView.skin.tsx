import { color, FULL, role, skin } from '#engine/skin';
import { Clip } from '#skins/bars';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';

skin(
  'PlotRewardTipsViewSkin',
  <skin>
    <Popup height={620} dismiss>
      <scroller left={24} right={24} top={124} bottom={32} scrollPolicyX="off">
        <list
          id="list"
          itemRenderer="PlotRewardTipsList"
          layout={{ type: 'vertical', gap: 16, horizontalAlign: 'justify', paddingTop: 4 }}
        />
      </scroller>
    </Popup>
  </skin>,
);

skin(
  'PlotRewardTipsListSkin',
  <skin height={206}>
    <group id="container" left={8} right={8} top={0} bottom={0}>
      <image id="imgGround" source="kit_json.well" {...FULL} />
      <image id="imgFlag" source="kit_json.tick" width={36} height={36} left={20} top={16} />
      <label id="eTipsLabel" style="strong" textColor={role.text} left={66} top={20} />
      <list id="listAwards" itemRenderer="SlotItem" left={20} top={68} layout={{ type: 'horizontal', gap: 16 }} />
      <Btn id="btnGet" kind="go" label="领取" right={20} top={88} width={170} />
      <group right={44} width={122} top={98} height={64} clip={{ x: 0, y: 0, width: 122, height: 64 }}>
        <Clip id="mcSucceed" effectSource="eff_shine" {...FULL} />
      </group>
      <label id="labState" style="label" textColor={color.plum[400]} right={44} top={114} />
    </group>
  </skin>,
);

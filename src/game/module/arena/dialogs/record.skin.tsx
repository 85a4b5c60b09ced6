import { color, role, skin } from '#engine/skin';
import { RoundBtn } from '#skins/buttons';
import { Popup } from '#skins/frames';
import { RowGround, ScrollList } from '#skins/panels';

skin(
  'ArenaRecordTipsViewSkin',
  <skin>
    <Popup height={980} dismiss>
      <ScrollList id="list" itemRenderer="ArenaRecordList" left={8} right={8} top={124} bottom={40} />
      <label
        id="labEmpty"
        style="body"
        textColor={role.textSoft}
        text="还没跟谁比过。裙子都闲着。"
        horizontalCenter={0}
        top={420}
      />
    </Popup>
  </skin>,
);

skin(
  'ArenaRecordListSkin',
  <skin height={132}>
    <RowGround />
    <image id="imgWin" width={80} height={40} left={14} top={20} />
    <group left={20} top={68} layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}>
      <image id="imgArrow" width={34} height={34} />
      <label id="labRank" size={24} bold textColor={role.text} />
    </group>
    <component id="eDanBase" class="ArenaDanList" left={116} top={12} scaleX={0.6} scaleY={0.6} />
    <label id="labRoleName" style="strong" textColor={role.text} left={216} top={18} maxWidth={240} />
    <group left={216} top={54} layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}>
      <label style="caption" textColor={role.textSoft} text="实力" />
      <label id="labStrength" size={24} bold textColor={color.blush[600]} />
    </group>
    <label id="labTime" style="caption" textColor={role.textSoft} left={216} top={92} />
    <RoundBtn id="btnSee" glyph="search" right={14} verticalCenter={0} />
  </skin>,
);

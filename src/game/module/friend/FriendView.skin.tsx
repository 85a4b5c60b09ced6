import { color, FULL, skin } from '#engine/skin';
import { Btn, RoundBtn } from '#skins/buttons';
import { BEYOND, Room } from '#skins/rooms';

const A = 'assets/ui/places/friends/';
const WHOLE = { percentWidth: 100, percentHeight: 100 };
const PALE = '#CDE7E1';
const LIT = '#FFE9B8';

skin(
  'FriendViewSkin',
  <skin>
    <Room
      ground={
        <>
          <image source={`${A}house.jpg`} left={0} right={0} bottom={0} />
          <group id="grpScene" width={720} height={1280} horizontalCenter={-188} bottom={0}>
            <image source={`${A}door.png`} />
            <group id="grpPosition" x={360} y={1118} scaleX={0.93} scaleY={0.93} />
          </group>
        </>
      }
    >
      <rect fill="#1F4F5E" left={0} right={0} top={BEYOND} height={2 - BEYOND} />
      <image source={`${A}eaves.jpg`} left={0} right={0} top={0} />

      <group id="grpLeft" {...WHOLE}>
        <group left={12} bottom={26} layout={{ type: 'horizontal', gap: 4 }}>
          <RoundBtn id="btnBrowse" glyph="eye" />
          <group id="grpSee">
            <RoundBtn id="btnSee" glyph="" />
            <image source={`${A}hanger.png`} width={32} height={32} horizontalCenter={0} verticalCenter={0} />
          </group>
          <RoundBtn id="btnInfo" glyph="info" />
          <RoundBtn id="btnDelete" glyph="trash" />
        </group>
      </group>

      <group id="grpRight" {...WHOLE}>
        <group left={96} top={24} width={316} height={64}>
          <rect fill="#123843" alpha={0.5} radius={32} {...FULL} />
          <tabbar
            id="tabBar"
            left={5}
            right={5}
            top={5}
            bottom={5}
            itemRenderer="TabItem"
            itemRendererSkinName="FriendTabSkin"
            layout={{ type: 'horizontal', horizontalAlign: 'justify', verticalAlign: 'justify' }}
          />
        </group>
        <Btn id="btnAdd" kind="go" size="s" label="添加好友" right={16} top={16} width={190} />
        <label id="labFriendNum" style="label" textColor={PALE} right={22} width={250} top={158} />
        <scroller id="scroller" right={0} width={394} top={190} bottom={132}>
          <list id="list" itemRenderer="FriendList" layout={{ type: 'vertical' }} />
        </scroller>
        <group id="grpAddTips" right={20} width={360} top={420} visible={false}>
          <rect fill="#123843" alpha={0.62} radius={24} {...FULL} />
          <label
            style="body"
            lineSpacing={12}
            textColor={color.white}
            text={'窗户都还暗着。\n点右上角，去按几家门铃。'}
            textAlign="center"
            left={20}
            right={20}
            top={28}
            bottom={28}
          />
        </group>
        <Btn id="btnChat" kind="primary" label="聊天" right={20} bottom={26} width={320} />
      </group>

      <group id="grpClothes" {...WHOLE} visible={false}>
        <group id="eHeadGroup" left={20} top={24} height={84}>
          <rect fill="#123843" alpha={0.62} radius={42} {...FULL} />
          <component id="roleCom" class="RoleHeadCom" scaleX={0.36} scaleY={0.36} left={0} top={0} />
          <group id="grpInfo" left={96} right={32} top={12} layout={{ type: 'vertical', gap: 4 }}>
            <label id="labRoleName" style="strong" size={24} textColor={color.white} />
            <label id="labPro" style="caption" textColor={PALE} />
          </group>
        </group>
        <group id="grpSubdivType" right={12} width={250} top={150} bottom={40}>
          <rect fill="#123843" alpha={0.72} radius={28} {...FULL} />
          <scroller left={10} right={10} top={12} bottom={12}>
            <list id="listSubdivType" itemRenderer="FriendClothesTypeList" layout={{ type: 'vertical', gap: 10 }} />
          </scroller>
        </group>
      </group>

      <group id="grpBack" {...WHOLE}>
        <button id="btnBack" skinName="BackBtnSkin" left={8} top={16} />
      </group>
    </Room>
  </skin>,
);

skin(
  'FriendTabSkin',
  <skin states={['up', 'down']}>
    <rect fill={LIT} radius={27} {...FULL} only="down" />
    <label
      id="labelDisplay"
      size={26}
      textColor={PALE}
      horizontalCenter={0}
      verticalCenter={-1}
      when={{ down: { textColor: color.plum[900], bold: true } }}
    />
  </skin>,
);

skin(
  'FriendListSkin',
  <skin width={394} height={130} states={['up', 'down']}>
    <image id="imgEff" source={`${A}light.png`} left={52} right={10} top={10} height={108} only="down" />
    <image id="imgWindow" width={118} height={122} left={0} top={2} />
    <image source={`${A}window_chosen.png`} width={118} height={122} left={0} top={2} only="down" />
    <component id="roleCom" class="RoleHeadCom" scaleX={0.34} scaleY={0.34} left={18} top={19} />
    <label
      id="labName"
      size={24}
      bold
      textColor={color.white}
      left={122}
      top={28}
      when={{ down: { textColor: color.plum[900] } }}
    />
    <label
      id="labPro"
      style="caption"
      textColor={PALE}
      left={122}
      top={66}
      when={{ down: { textColor: color.plum[700] } }}
    />
    <label
      id="labTime"
      style="caption"
      textColor={LIT}
      right={22}
      top={66}
      when={{ down: { textColor: color.mint[700] } }}
    />
  </skin>,
);

skin(
  'FriendClothesTypeListSkin',
  <skin width={230} height={104}>
    <image source="kit_json.card" {...FULL} />
    <image id="imgIcon" width={84} height={84} left={8} verticalCenter={0} />
    <label id="labName" style="caption" bold textColor={color.plum[900]} left={100} top={24} maxWidth={122} />
    <component id="starCom" class="StarCom" scaleX={0.72} scaleY={0.72} left={98} top={58} />
    <group id="grpLock" right={6} top={6}>
      <image source="kit_json.lock" width={28} height={28} />
    </group>
  </skin>,
);

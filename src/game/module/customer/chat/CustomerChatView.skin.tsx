import { color, FULL, skin } from '#engine/skin';
import { Room } from '#skins/rooms';

const A = 'assets/ui/places/chat/';
/** Where the table begins. Whoever sits behind it is seen down to here. */
const TABLE = 322;

/** The teacup and the sweets stand on the edge, with the guest behind them. */
skin(
  'CustomerChatViewSkin',
  <skin>
    <Room ground={<rect fill={color.cream[100]} {...FULL} />}>
      <group width={720} horizontalCenter={0} top={0} bottom={0}>
        <image source={`${A}room.jpg`} left={-120} top={-60} />
        <group
          left={468}
          top={36}
          width={218}
          height={TABLE - 40}
          clip={{ x: 0, y: 0, width: 218, height: TABLE - 40 }}
        >
          <image id="imgAcross" width={228} height={380} left={-6} top={92} visible={false} />
        </group>
        <group width={720} height={TABLE + 12} clip={{ x: 0, y: 0, width: 720, height: TABLE + 12 }}>
          <image id="imgBody" width={456} height={760} left={146} top={-30} />
        </group>
        <image source={`${A}cloth.png`} left={-120} top={TABLE} />
        <scroller id="scroller" left={0} right={0} top={TABLE + 34} bottom={0} scrollPolicyX="off">
          <group
            id="grpList"
            width={720}
            layout={{ type: 'vertical', gap: 24, horizontalAlign: 'center', paddingTop: 24, paddingBottom: 60 }}
          >
            <group id="grpStart">
              <rect fill={color.white} alpha={0.8} radius={18} {...FULL} />
              <label
                id="labStart"
                style="caption"
                textColor={color.plum[500]}
                left={18}
                right={18}
                top={7}
                bottom={8}
              />
            </group>
            <list id="list" itemRenderer="CustomerChatList" virtual={false} layout={{ type: 'vertical', gap: 24 }} />
          </group>
        </scroller>
        <image source={`${A}cup.png`} width={150} height={122} left={26} top={238} touchEnabled={false} />
        <image source={`${A}macarons.png`} width={150} height={86} right={30} top={286} touchEnabled={false} />
        <button id="btnClose" skinName="BackBtnSkin" left={8} top={16} />
        <group left={96} top={28} height={56}>
          <image source="kit_json.name" left={0} right={0} />
          <label id="labName" style="button" textColor={color.white} left={30} right={50} top={14} />
        </group>
      </group>
    </Room>
  </skin>,
);

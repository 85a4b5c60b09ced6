import { color, FULL, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { BEYOND, Room, RoomHead } from '#skins/rooms';

const A = 'assets/ui/places/letters/';

skin(
  'MailViewSkin',
  <skin>
    <Room ground={<image source={`${A}rack.jpg`} {...FULL} />}>
      <scroller id="scroller" width={720} horizontalCenter={0} top={112} bottom={130}>
        <list id="list" itemRenderer="MailItemRender" layout={{ type: 'vertical', paddingTop: 26 }} />
      </scroller>
      <group id="grpEmpty" horizontalCenter={0} verticalCenter={-60} visible={false}>
        <image source={`${A}read.png`} width={448} height={82} horizontalCenter={0} alpha={0.5} />
        <label
          style="body"
          textColor={color.cream[200]}
          text="信箱空着。也许信还在路上。"
          horizontalCenter={0}
          top={110}
        />
      </group>

      <image source={`${A}cornice.png`} left={0} right={0} top={-144} height={144} scaleY={-1} />
      <image source={`${A}cornice.png`} left={0} right={0} top={0} />
      <RoomHead />
      <image source={`${A}slot.png`} width={258} height={84} right={22} top={10} />

      <image source={`${A}counter.png`} left={0} right={0} bottom={BEYOND} height={146 - BEYOND} />
      <group id="grpButtons" horizontalCenter={0} width={720} height={80} bottom={26}>
        <Btn id="btnDelete" kind="plain" label="删除已读" left={24} width={220} />
        <Btn id="btnGetAll" kind="primary" label="一键领取" right={24} width={428} />
      </group>
    </Room>
  </skin>,
);

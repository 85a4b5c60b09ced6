import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { BEYOND } from '#skins/rooms';

const A = 'assets/ui/places/jeweller/';
const STRING = 'assets/ui/places/pearls/pearls';
const RUBY = '#B3284A';

/** It has 21 pearls. The ballroom shows it too. */
skin(
  'PearlStringSkin',
  <skin width={360} height={40}>
    <image source={`${STRING}.png`} width={360} height={40} />
    <image id="imgFull" source={`${STRING}_full.png`} width={360} height={40} />
  </skin>,
);

/** Under the lintel lies a tray, below it there are four shelves. */
skin(
  'RechargePanelSkin',
  <skin>
    <image source={`${A}satin.jpg`} fillMode="cover" left={0} right={0} top={BEYOND} bottom={BEYOND} />
    <scroller id="scroller" left={0} right={0} top={364} bottom={130}>
      <list
        id="list"
        itemRenderer="RechargeList"
        layout={{ type: 'tile', requestedColumnCount: 2, columnWidth: 360, rowHeight: 196, verticalAlign: 'bottom' }}
      />
    </scroller>
    <group width={700} height={222} horizontalCenter={6} top={156}>
      <image source={`${A}tray.png`} {...FULL} />
      <image source={`${A}brooch.png`} width={128} height={132} left={26} top={22} />
      <label id="labLevel" size={46} bold textColor={color.white} left={26} width={128} textAlign="center" top={62} />
      <label
        style="label"
        bold
        textColor={role.text}
        text="尊享等级"
        left={26}
        width={128}
        textAlign="center"
        top={156}
      />
      <component id="pearls" class="PearlString" left={166} top={26} />
      <label id="labExp" style="label" bold textColor={role.text} left={166} width={360} textAlign="center" top={68} />
      <group id="grpNext" left={172} top={106} height={32} layout={{ type: 'horizontal', gap: 0 }}>
        <label size={22} textColor={role.textLong} text="再获得" />
        <label id="labLeft" size={22} bold textColor="#128A22" />
        <label size={22} textColor={role.textLong} text="充值经验可升为" />
        <label id="labNext" size={22} bold textColor="#128A22" />
      </group>
      <label id="labTop" size={22} textColor={role.textLong} text="珍珠串满了，再长要绊脚。" left={172} top={106} />
      <label id="labTips" size={22} textColor={role.textLong} left={172} top={142} />
      <Btn id="btnVip" kind="reward" size="s" label="尊享特权" right={34} top={54} width={144} height={88} />
      <image id="imgRed" source="commom_json.com_red" right={32} top={62} visible={false} />
    </group>
  </skin>,
);

/** The shelf belongs to the row at its left, and goes on beside both; who stands alone has all of it. */
const ALONE = { left: 442 };
skin(
  'RechargeListSkin',
  <skin width={360} height={196} states={['left', 'right', 'alone']}>
    <image source={`${A}shelf.png`} left={-120} width={960} top={146} when={{ right: { visible: false } }} />
    <image
      source={`${A}light.png`}
      left={22}
      top={-8}
      width={200}
      height={160}
      when={{ alone: { left: 28, top: -40, width: 420, height: 200 }, right: { left: 14 } }}
    />
    <image
      id="imgIcon"
      left={8}
      top={3}
      width={182}
      height={153}
      when={{ alone: { left: 54, top: -4, width: 300, height: 160 }, right: { left: 0 } }}
    />
    <group width={166} height={160} left={186} top={2} when={{ alone: ALONE, right: { left: 178 } }}>
      <group horizontalCenter={0} top={0} height={40} layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}>
        <image source="kit_json.emblem_gem" width={34} height={34} />
        <label id="labCount" size={34} bold textColor={role.text} />
      </group>
      <group id="grpFirst" horizontalCenter={0} top={42} height={30}>
        <rect fill="#FFE1E7" radius={15} {...FULL} />
        <label id="labFirst" size={20} bold textColor={RUBY} left={10} right={10} verticalCenter={-1} />
      </group>
      <Btn id="btnBuy" kind="primary" size="s" width={166} height={88} top={66} />
    </group>
    <group width={316} height={38} left={26} top={157} when={{ alone: { left: 202 }, right: { left: 18 } }}>
      <image source={`${A}strip.png`} {...FULL} />
      <label id="labExp" size={20} textColor={role.text} horizontalCenter={0} top={3} />
    </group>
  </skin>,
);

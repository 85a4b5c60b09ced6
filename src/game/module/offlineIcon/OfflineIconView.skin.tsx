import type { Emblem } from '#content/art/kit/emblems';
import { color, FULL, role, skin } from '#engine/skin';
import { Clip } from '#skins/bars';
import { Btn } from '#skins/buttons';

const A = 'assets/ui/income/';

const Coins = ({ id, coin, left }: { id: string; coin: Emblem; left: number }) => (
  <group left={left} top={670} width={248} height={96}>
    <image source={`kit_json.emblem_${coin}`} width={68} height={68} left={10} verticalCenter={0} />
    <label id={id} size={38} bold textColor={color.blush[700]} left={88} verticalCenter={0} />
  </group>
);

skin(
  'OfflineIconSkin',
  <skin>
    <component class="Shade" />
    <group id="grpShowAction" width={640} height={940} horizontalCenter={0} verticalCenter={14}>
      <image source={`${A}night_shop.png`} width={700} height={1020} left={-30} top={-40} />
      <Clip id="mcEff" effectSource="eff_income" left={40} right={40} top={112} height={350} />
      <label size={36} fontFamily="title, syht" textColor="#FFEFC8" text="欢迎回来" horizontalCenter={0} top={2} />
      <image source={`${A}takings.png`} width={500} height={150} horizontalCenter={0} top={372} />
      <image id="imgCat" source={`${A}sleeping_cat.png`} x={146} y={246} width={330} height={216} />
      <image source={`${A}takings_front.png`} width={440} height={70} left={104} top={452} />
      <image source={`${A}night_sill.png`} width={640} height={400} top={168} />
      <image source={`${A}snore.png`} width={104} height={96} left={92} top={232} />

      <group id="grpSlip" {...FULL}>
        <image source={`${A}till_slip.png`} width={560} height={260} horizontalCenter={0} top={546} />
        <label
          style="label"
          bold={false}
          textColor={role.textSoft}
          text="小猫替你看店"
          horizontalCenter={0}
          top={566}
        />
        <label id="labTime" size={32} bold textColor={role.text} horizontalCenter={0} top={598} />
        <Coins id="labGold" coin="coin" left={66} />
        <Coins id="labStarCoin" coin="heartCoin" left={326} />
      </group>
      <Btn id="btnDouble" kind="primary" size="l" label="收下" horizontalCenter={0} bottom={42} />
    </group>
  </skin>,
);

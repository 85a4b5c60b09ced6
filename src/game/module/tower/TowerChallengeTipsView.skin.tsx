import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { CarriedCards, ContestActions, ContestRoom } from '#skins/contestEditor';
import { Popup } from '#skins/frames';
import { Stage } from '#skins/stages';

const A = 'assets/ui/tower/';

const Power = ({ id, name, left }: { id: 'labPower' | 'labNeed'; name: string; left: number }) => (
  <group left={left} top={566} width={254} height={84}>
    <rect fill="#F3E6DC" radius={18} {...FULL} />
    <label style="caption" textColor={role.textSoft} text={name} horizontalCenter={0} top={9} />
    <label id={id} size={34} bold textColor={role.text} horizontalCenter={0} top={34} />
  </group>
);

skin(
  'TowerChallengeTipsViewSkin',
  <skin>
    <component id="touchBg" class="Shade" />
    <group id="grpShowAction" width={640} height={940} horizontalCenter={0} verticalCenter={0}>
      <image id="imgDoor" width={680} height={980} left={-20} top={-10} touchEnabled />
      <image id="imgBand" width={214} height={70} horizontalCenter={0} top={100} />
      <label id="labTitle" size={30} fontFamily="title, syht" textColor={color.white} horizontalCenter={0} top={117} />
      <group left={322} top={246} height={44}>
        <rect fill={color.plum[900]} alpha={0.84} radius={22} {...FULL} />
        <label id="labProgress" size={26} bold textColor={color.white} left={18} right={18} verticalCenter={-1} />
      </group>
      <group id="grpHer" width={640} height={520} touchEnabled={false} touchChildren={false} />

      <Power id="labPower" name="我的实力" left={58} />
      <Power id="labNeed" name="需要实力" left={328} />

      <list
        id="listAwards"
        itemRenderer="SlotItem"
        left={58}
        top={668}
        scaleX={0.833}
        scaleY={0.833}
        layout={{ type: 'horizontal', gap: 14 }}
      />
      <group id="grpAdvice" left={408} top={656} width={174} height={120} touchEnabled touchChildren={false}>
        <image source={`${A}adviser.png`} width={106} height={96} left={34} top={0} />
        <label style="caption" bold textColor="#2B6A78" text="怎样变强？" horizontalCenter={0} top={92} />
      </group>

      <Btn id="btnSuit" kind="plain" label="我的搭配" left={52} top={790} width={196} />
      <Btn id="btnChallenge" kind="primary" label="挑战" left={260} top={790} width={186} />
      <group id="grpFast" left={456} top={792} width={136} height={80} touchEnabled touchChildren={false}>
        <image source="kit_json.check_off" width={40} height={40} left={6} verticalCenter={0} />
        <image id="imgFast" source="kit_json.check_on" width={40} height={40} left={6} verticalCenter={0} />
        <label style="caption" bold textColor={role.text} text="快速挑战" left={52} verticalCenter={0} />
      </group>
      <button id="btnClose" skinName="CloseBtnSkin" right={-14} top={12} />
    </group>
  </skin>,
);

skin(
  'TowerClothesTipsViewSkin',
  <skin>
    <ContestRoom signs={<CarriedCards />} actions={<ContestActions next="保存" />} />
  </skin>,
);

skin(
  'TowerRewardTipsViewSkin',
  <skin>
    <Popup height={1000} dismiss>
      <label id="labProgress" style="label" textColor={role.textSoft} horizontalCenter={0} top={122} />
      <scroller id="scroller" left={24} right={24} top={166} bottom={236} scrollPolicyX="off">
        <list id="list" itemRenderer="TowerRewardList" layout={{ type: 'vertical' }} />
      </scroller>
      <image
        id="imgMore"
        source="kit_json.glyph_down"
        width={32}
        height={32}
        horizontalCenter={0}
        bottom={204}
        touchEnabled={false}
      />
      <image source="kit_json.line" height={2} left={40} right={40} bottom={200} />
      <component id="topFloor" class="TowerRewardList" left={24} bottom={28} />
    </Popup>
  </skin>,
);

skin('TowerRewardListSkin', <Stage />);

import { color, role, size, skin } from '#engine/skin';
import { BEYOND, Room } from '#skins/rooms';

const A = 'assets/ui/businessScore/';

/** Below the golden cabin lies the lane where the shops have their stalls. */
skin(
  'BusinessScoreViewSkin',
  <skin>
    <Room ground={<image source={`${A}lane.jpg`} horizontalCenter={0} top={0} />}>
      <component id="browser" class="BusinessScoreTipsView" left={0} right={0} top={392} bottom={0} visible={false} />
      <scroller id="scrollerList" left={0} right={0} top={164} height={900} scrollPolicyX="off">
        <component
          id="eList"
          class="CustomList"
          itemRenderer="BusinessScoreList"
          layout={{ type: 'vertical', horizontalAlign: 'center' }}
        />
      </scroller>
      <image source={`${A}awning.png`} horizontalCenter={0} top={BEYOND} />
      <image source={`${A}sign.png`} width={244} height={76} left={78} top={64} />
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={64} />
      <label id="labTitle" style="title" textColor={role.text} left={96} top={78} />
      <group id="grpTips" left={0} right={0} bottom={0} height={68}>
        <image source="bussiness_des_bg_jpg" left={0} right={0} top={0} bottom={-size.stage.notch} />
        <label
          style="label"
          textColor={color.white}
          text="店铺等级和商品等级越高，评分越高"
          horizontalCenter={0}
          verticalCenter={0}
        />
      </group>
    </Room>
  </skin>,
);

import { color, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';

const A = 'assets/ui/places/letters/';
const FULL = { left: 0, right: 0, top: 0, bottom: 0 };

skin(
  'MailViewSkin',
  <skin>
    <image source={`${A}rack.jpg`} {...FULL} touchEnabled />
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

    <image source={`${A}cornice.png`} left={0} right={0} top={0} />
    <button id="btnClose" skinName="BackBtnSkin" left={8} top={16} />
    <label id="labTitle" style="title" textColor={color.plum[900]} left={96} top={32} />
    <image source={`${A}slot.png`} width={258} height={84} right={22} top={10} />

    <image source={`${A}counter.png`} left={0} right={0} bottom={0} />
    <group id="grpButtons" horizontalCenter={0} width={720} height={80} bottom={26}>
      <Btn id="btnDelete" kind="plain" label="删除已读" left={24} width={220} />
      <Btn id="btnGetAll" kind="primary" label="一键领取" right={24} width={428} />
    </group>
  </skin>,
);

import { type Children, color, FULL, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';

const A = 'assets/ui/places/arena/';
const [GOLD, IVORY] = ['#FFE49A', '#FFF4DC'];
const TITLE = { fontFamily: 'title, syht', horizontalCenter: 0 } as const;

/** What the ladder has to say hangs down on berry velvet, over the darkened game. */
const Banner = ({ children }: { children: Children }) => (
  <>
    <component class="Shade" />
    <group id="grpShowAction" width={520} height={840} horizontalCenter={0} verticalCenter={0}>
      <image source={`${A}banner.png`} left={-40} top={-4} width={600} height={860} />
      {children}
    </group>
  </>
);

skin(
  'ArenaSettleAccountsTipsViewSkin',
  <skin states={['week', 'season', 'promotion']}>
    <Banner>
      <label
        size={44}
        {...TITLE}
        textColor={IVORY}
        top={56}
        text="这周的掌声"
        when={{ season: { text: '这一季的掌声' }, promotion: { text: '又上一级' } }}
      />
      <label
        id="labDes"
        style="body"
        textColor={GOLD}
        text="数完了。你自己鼓的，也算。"
        horizontalCenter={0}
        top={122}
        when={{ season: { text: '装了三麻袋。这袋是你的。' }, promotion: { text: '' } }}
      />
      <image id="imgDanLevel" width={190} height={196} horizontalCenter={0} top={168} />
      <label id="labDanLevel" size={40} {...TITLE} textColor={IVORY} top={370} />
      <label id="labRank" style="strong" textColor={GOLD} horizontalCenter={0} top={424} />
      <group horizontalCenter={0} top={472} width={430} height={184}>
        <image source="kit_json.card_raised" {...FULL} />
        <list
          id="list"
          itemRenderer="SlotItemName"
          horizontalCenter={0}
          top={18}
          layout={{ type: 'horizontal', gap: 24, horizontalAlign: 'center' }}
        />
      </group>
      <Btn id="btnOk" kind="reward" label="收下" horizontalCenter={0} bottom={70} width={260} />
    </Banner>
  </skin>,
);

/** A theme of the week, with what one says about it. */
const Theme = ({ i, x }: { i: number; x: number }) => (
  <group horizontalCenter={x} top={196} width={220} height={340} touchEnabled={false}>
    <image id={`imgSign${i}`} width={165} height={252} horizontalCenter={0} top={0} />
    <image id={`imgAttr${i}`} width={108} height={108} horizontalCenter={0} top={28} />
    <label id={`labTheme${i}`} size={34} {...TITLE} textColor={IVORY} top={256} />
    <label id={`labDes${i}`} style="caption" textColor={GOLD} horizontalCenter={0} top={304} />
  </group>
);

skin(
  'ArenaUpdataAttrTipsViewSkin',
  <skin>
    <Banner>
      <label size={48} {...TITLE} textColor={IVORY} top={72} text="本周主题" />
      <Theme i={1} x={-122} />
      <Theme i={2} x={122} />
      <label style="body" textColor={IVORY} text="一个主题一套，两套都要配好。" horizontalCenter={0} top={586} />
      <Btn id="btnOk" kind="primary" label="去搭配" horizontalCenter={0} bottom={94} width={280} />
      <button id="btnClose" skinName="CloseBtnSkin" right={-22} top={-22} />
    </Banner>
  </skin>,
);

skin(
  'ArenaNewSeasonTipsViewSkin',
  <skin>
    <component class="Shade" />
    <group id="grpShowAction" width={560} height={900} horizontalCenter={0} verticalCenter={0}>
      <image id="imgSeason" width={560} height={780} />
      <Btn id="btnOk" kind="primary" label="去看看" horizontalCenter={0} bottom={0} width={280} />
    </group>
  </skin>,
);

skin(
  'ArenaCommTipsViewSkin',
  <skin>
    <Banner>
      <group left={60} right={60} top={120} bottom={250}>
        <label
          id="labTips"
          style="body"
          textColor={IVORY}
          lineSpacing={14}
          textAlign="center"
          left={0}
          right={0}
          verticalCenter={0}
        />
      </group>
      <Btn id="btnOk" kind="primary" label="好的" horizontalCenter={0} bottom={94} width={280} />
    </Banner>
  </skin>,
);

skin(
  'ArenaBuyChallengeTipsViewSkin',
  <skin>
    <component class="Shade" />
    <group id="grpShowAction" width={620} height={480} horizontalCenter={0} verticalCenter={0}>
      <component id="groupBg" class="GroupBg" skinName="PopupFrameSkin" {...FULL} titleSize={32} />
      <group id="eOneGroup" {...FULL}>
        <group
          left={48}
          right={48}
          top={132}
          height={170}
          layout={{ type: 'vertical', gap: 14, horizontalAlign: 'center', verticalAlign: 'middle' }}
        >
          <label id="labTips0" style="strong" textColor={color.blush[600]} text="今天的台阶走完了。" />
          <label id="labTips" style="body" textColor={color.plum[700]} lineSpacing={8} textAlign="center" width={500} />
          <label id="labBuyCount" style="caption" textColor={color.plum[500]} />
        </group>
        <Btn id="btnBack" kind="plain" label="算了" left={40} bottom={48} width={256} />
        <Btn id="btnBuy" kind="reward" label="购买" right={40} bottom={48} width={256} />
      </group>
      <group id="eTwoGroup" {...FULL}>
        <label
          style="body"
          textColor={color.plum[700]}
          text="次数是满的，口袋装不下了。"
          horizontalCenter={0}
          top={196}
        />
        <Btn id="btnOk" kind="primary" label="好的" horizontalCenter={0} bottom={48} width={260} />
      </group>
      <button id="btnClose" skinName="CloseBtnSkin" right={-22} top={-22} />
    </group>
  </skin>,
);

import { color, FULL, role, size, skin } from '#engine/skin';
import { Answers, Popup } from '#skins/frames';
import { Locket, NameRibbon, Speech } from '../pieces.tsx';

skin(
  'FetterTipsViewSkin',
  <skin>
    <group horizontalCenter={0} width={720} height={780} verticalCenter={0}>
      <label style="title" textColor={color.white} text="想去见谁？" horizontalCenter={0} top={0} />
      <scroller left={0} right={0} top={50} bottom={0}>
        <list
          id="list"
          itemRenderer="FetterTipsList"
          layout={{
            type: 'tile',
            horizontalGap: 18,
            verticalGap: 30,
            paddingLeft: 18,
            paddingTop: 60,
            paddingBottom: 40,
            requestedColumnCount: 3,
          }}
        />
      </scroller>
    </group>
  </skin>,
);

skin(
  'FetterTipsListSkin',
  <skin width={216} height={640}>
    <group id="container" width={216} height={640}>
      <image id="eIconImage" width={216} height={560} />
      <group id="grpAll" {...FULL}>
        <group id="grpName" left={8} top={520}>
          <NameRibbon />
        </group>
        <group id="grpLevel" left={-4} top={-20}>
          <Locket id="eLevelLabel" size={96} />
        </group>
        <group
          id="grpLock"
          horizontalCenter={0}
          top={380}
          layout={{ type: 'vertical', gap: 8, horizontalAlign: 'center' }}
        >
          <image source="kit_json.lock" width={44} height={44} />
          <label id="labLock" style="label" textColor={color.white} textAlign="center" lineSpacing={4} />
        </group>
      </group>
    </group>
  </skin>,
);

skin(
  'FetterGetNewManTipsViewSkin',
  <skin>
    <group id="backdrop">
      <image id="imgBg" width={960} height={1560} horizontalCenter={0} top={0} touchEnabled />
    </group>
    <group id="grpPosition" horizontalCenter={0} width={0} height={0} />
    <Speech horizontalCenter={-212} top={250} />
    <image id="imgZd" fillMode="repeat" left={0} right={0} bottom={-size.stage.notch} height={360 + size.stage.notch} />
    <group width={720} horizontalCenter={0} bottom={0} height={360}>
      <label style="label" textColor={color.gold[200]} text="新的羁绊" left={60} top={70} />
      <NameRibbon left={52} top={104} />
      <label id="labDes" style="body" textColor={color.white} left={60} right={60} top={206} lineSpacing={8} />
      <label id="grpTouchClose" style="body" textColor="#FFE3D6" text="点击继续" horizontalCenter={0} bottom={36} />
    </group>
  </skin>,
);

skin(
  'FetterExpTipsViewSkin',
  <skin>
    <Popup height={440} dismiss>
      <label style="body" textColor={role.textLong} text="今天的礼物，也让他很开心" horizontalCenter={0} top={138} />
      <group
        horizontalCenter={0}
        top={194}
        height={60}
        layout={{ type: 'horizontal', gap: 12, verticalAlign: 'middle' }}
      >
        <label id="labName" style="heading" textColor={role.text} />
        <image source="assets/ui/places/bond/heart.png" width={44} height={44} />
        <label id="eTips" style="heading" textColor={color.blush[600]} />
      </group>
      <Answers yes={['eOneBtn', '确定']} />
    </Popup>
  </skin>,
);

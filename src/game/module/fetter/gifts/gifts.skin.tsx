import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';
import { EmptyState } from '#skins/panels';

const A = 'assets/ui/places/bond/';

skin(
  'FetterGiftTipsViewSkin',
  <skin>
    <group id="grpPanel" horizontalCenter={0} width={720} bottom={104} height={374}>
      <scroller id="scroller" left={0} right={0} top={0} bottom={30}>
        <list
          id="list"
          itemRenderer="FetterGiftTipsList"
          layout={{
            type: 'tile',
            horizontalGap: 12,
            verticalGap: 12,
            paddingLeft: 42,
            paddingTop: 18,
            paddingBottom: 24,
            requestedColumnCount: 4,
          }}
        />
      </scroller>
      <label
        id="eTipsLabel"
        style="caption"
        textColor={role.textSoft}
        text="长按可以连续送出"
        horizontalCenter={0}
        bottom={6}
      />
      <group id="imgNoGift" horizontalCenter={0} top={30}>
        <EmptyState emblem="welfare" text="盒子空了。去拆几份礼物吧。" horizontalCenter={0} top={0}>
          <Btn id="btnQw" kind="go" size="s" label="去拆礼物" />
        </EmptyState>
      </group>
    </group>
    <group horizontalCenter={0} width={720} bottom={0} height={104}>
      <Btn id="eGiveBtn" name="eGiveBtn" kind="primary" label="送出" right={20} top={12} width={224} />
    </group>
  </skin>,
);

skin(
  'FetterGiftTipsListSkin',
  <skin width={150} height={150} states={['up', 'down']}>
    <group id="container" width={150} height={150}>
      <image source={`${A}hollow.png`} {...FULL} />
      <image source={`${A}cup.png`} width={132} height={132} horizontalCenter={0} verticalCenter={-6} />
      <image
        id="eEffImage"
        source={`${A}cup_on.png`}
        width={132}
        height={132}
        horizontalCenter={0}
        verticalCenter={-6}
        only="down"
      />
      <image id="eIconImage" width={76} height={76} horizontalCenter={0} verticalCenter={-10} />
      <rect fill={color.white} alpha={0.92} radius={14} left={6} right={6} bottom={4} height={28} />
      <label id="eNameLabel" style="caption" size={18} textColor={role.text} left={12} bottom={9} maxWidth={92} />
      <label id="eNumberLabel" style="caption" size={18} bold textColor={color.blush[600]} right={12} bottom={9} />
      <image id="imgXh" source={`${A}loved.png`} width={38} height={38} left={2} top={2} />
      <image id="imgBxh" source={`${A}other.png`} width={30} height={30} left={6} top={6} />
      <image id="imgPt" source={`${A}plain.png`} width={30} height={30} left={6} top={6} />
      <image id="imgNew" source="commom_json.com_red" width={22} height={22} left={6} top={6} />
    </group>
  </skin>,
);

skin(
  'FetterGiftDetailsTipsViewSkin',
  <skin>
    <Popup height={520} dismiss>
      <group horizontalCenter={0} top={64} width={160} height={160}>
        <image source={`${A}cup.png`} {...FULL} />
        <image id="imgIcon" width={100} height={100} horizontalCenter={0} verticalCenter={-2} />
      </group>
      <label id="labName" style="heading" textColor={role.text} horizontalCenter={0} top={240} />
      <label id="labFetter" style="strong" textColor={color.blush[600]} horizontalCenter={0} top={292} />
      <label id="labDes" style="body" textColor={role.textLong} left={60} right={60} textAlign="center" top={344} />
      <label id="labCount" style="label" textColor={role.textSoft} horizontalCenter={0} bottom={40} />
    </Popup>
  </skin>,
);

import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';

const WAY = { width: 260, height: 216 };

/** Two ways side by side: for diamonds, and for a film or its coupon. */
skin(
  'WeifareMakeUpTipsViewSkin',
  <skin>
    <Popup height={640}>
      <label id="labDis" style="body" textColor={role.textLong} textAlign="center" left={40} right={40} top={132} />
      <group left={40} top={196} {...WAY}>
        <image source="assets/ui/places/welfare/sheet.png" {...FULL} />
        <group
          id="grpPrice"
          horizontalCenter={0}
          top={34}
          height={88}
          layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}
        >
          <image id="imgPrice" width={80} height={80} />
          <label id="labPrice" style="heading" textColor={role.text} />
        </group>
        <label id="labPaid" style="label" textColor={role.textSoft} horizontalCenter={0} bottom={30} />
        <group id="grpCheaper" right={-10} top={-12} height={40}>
          <rect fill={color.blush[600]} radius={20} {...FULL} />
          <label id="labCheaper" style="label" bold textColor={color.white} left={16} right={16} verticalCenter={-1} />
        </group>
      </group>
      <group right={40} top={196} {...WAY}>
        <image source="assets/ui/places/welfare/sheet.png" {...FULL} />
        <group
          horizontalCenter={0}
          top={34}
          height={88}
          layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}
        >
          <image id="imgCoupon" width={80} height={80} />
          <group id="grpCoupon">
            <label style="heading" textColor={role.text} text="1" />
          </group>
        </group>
        <label id="labFree" style="label" textColor={role.textSoft} horizontalCenter={0} bottom={30} />
      </group>
      <toggle id="cboxAd" skinName="AdCheckSkin" horizontalCenter={0} top={424} />
      <Btn id="btnBuy" kind="reward" left={40} bottom={48} width={260} />
      <Btn id="btnAd" kind="primary" right={40} bottom={48} width={260} />
    </Popup>
  </skin>,
);

import { role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';

/** A product, and the shop that sells it. */
const Product = () => (
  <>
    <image source="business_view_json.pedestal" width={200} height={117} horizontalCenter={0} top={286} />
    <image id="imgIcon" width={190} height={190} horizontalCenter={0} top={132} />
    <label id="labName" style="heading" textColor={role.text} horizontalCenter={0} top={420} />
    <label id="labShop" style="body" textColor={role.textSoft} horizontalCenter={0} top={470} />
  </>
);

skin(
  'NewBusinessRecommendItemTipsViewSkin',
  <skin>
    <Popup height={660} title="商品信息" dismiss>
      <Product />
      <Btn id="btnAccess" kind="go" label="获取途径" horizontalCenter={0} bottom={48} width={260} />
    </Popup>
  </skin>,
);

skin(
  'NewBusinessRecommendAccessTipsViewSkin',
  <skin>
    <Popup height={660} title="获取途径" dismiss>
      <Product />
      <Btn id="btnShop" kind="plain" label="店铺评分" left={40} bottom={48} width={260} />
      <Btn id="btnMake" kind="primary" label="研发商品" right={40} bottom={48} width={260} />
    </Popup>
  </skin>,
);

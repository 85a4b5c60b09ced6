import { FULL, role, skin } from '#engine/skin';
import { AdDialog } from '#skins/adDialog';
import { Answers, Popup } from '#skins/frames';

const BODY = { left: 40, right: 40, top: 140, bottom: 164 };
const COLUMN = { type: 'vertical', gap: 16, horizontalAlign: 'center' } as const;

skin(
  'ShopAdSkin',
  <skin states={['readAd', 'buyState', 'notCount']}>
    <AdDialog>
      <group layout={{ type: 'horizontal', gap: 12, verticalAlign: 'middle' }}>
        <image id="imgGoods" width={80} height={80} />
        <label id="labAmount" style="heading" textColor={role.text} />
      </group>
    </AdDialog>
  </skin>,
);

skin(
  'ShopTipsViewSkin',
  <skin states={['clother', 'spVideo', 'spStr']}>
    <Popup>
      <group {...BODY} layout={COLUMN}>
        <label id="labName" style="body" textColor={role.textLong} textAlign="center" percentWidth={100} />
        <group layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}>
          <image id="imgMoney" width={44} height={44} only="clother" />
          <label id="labPrice" style="heading" textColor={role.text} />
        </group>
        <label id="labTime" style="label" textColor={role.textSoft} />
      </group>
      <Answers no={['btnNo', '取消']} yes={['btnOk', '确定']} />
    </Popup>
  </skin>,
);

skin(
  'ShopClothesVideoTipsViewSkin',
  <skin>
    <group id="content" {...FULL}>
      <Popup close={false}>
        <group {...BODY} layout={COLUMN}>
          <component id="slotItem" class="SlotItemHaveName" />
        </group>
        <Answers no={['btnCancel', '取消']} yes={['btnOk', '购买']} />
      </Popup>
    </group>
  </skin>,
);

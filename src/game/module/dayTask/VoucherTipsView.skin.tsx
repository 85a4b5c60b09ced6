import { role, skin } from '#engine/skin';
import { Bar } from '#skins/bars';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';

const SLOTS = [1, 2, 3, 4];
/** Where the first coupon stands on the bar, and how far the next ones. */
const [FIRST, STEP, SIZE] = [92.5, 122, 104];

skin(
  'VoucherTipsViewSkin',
  <skin>
    <Popup height={560} dismiss>
      <label
        style="body"
        textColor={role.textLong}
        text="完成每日任务，积攒活跃度换观影券"
        horizontalCenter={0}
        top={136}
      />
      <label id="labExp" style="label" bold textColor={role.text} horizontalCenter={0} top={180} />
      <group left={56} top={226} width={512} height={180}>
        <Bar id="progress" left={0} top={118} width={458} height={24} />
        {SLOTS.map((n, i) => (
          <group id={`grpSlot${n}` as 'grpSlot1'} x={FIRST + STEP * i - SIZE / 2} width={SIZE} height={180}>
            <component id={`slot${n}` as 'slot1'} class="SlotItem" width={SIZE} height={SIZE} touchEnabled />
            <label
              id={`labNeed${n}` as 'labNeed1'}
              style="caption"
              bold
              textColor={role.textSoft}
              horizontalCenter={0}
              top={148}
            />
          </group>
        ))}
      </group>
      <Btn id="btnJump" kind="go" label="去做任务" left={40} bottom={48} width={260} />
      <Btn id="btnAll" kind="primary" label="一键领取" right={40} bottom={48} width={260} />
    </Popup>
  </skin>,
);

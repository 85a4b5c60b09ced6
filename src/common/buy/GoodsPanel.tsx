import { type Children, role } from '#engine/skin';
import { Btn } from '../skins/buttons.tsx';
import { Popup } from '../skins/frames.tsx';

/** The popup that sells some of one thing. */
export function GoodsPanel({ children }: { children?: Children }) {
  return (
    <Popup height={700}>
      <component id="slotItem" class="SlotItem" left={56} top={140} />
      <group left={208} right={40} top={144} layout={{ type: 'vertical', gap: 8 }}>
        <label id="labItemName" style="strong" />
        <label id="labDes" style="label" textColor={role.textLong} percentWidth={100} />
      </group>
      <group id="grpInput" horizontalCenter={0} top={348}>
        <component id="inputNumCon" class="InputNumCom" />
      </group>
      <label id="labCount" style="body" textColor={role.textLong} textAlign="center" left={40} right={40} top={348} />
      <group
        id="grpLabContent"
        horizontalCenter={0}
        top={468}
        visible={false}
        layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}
      >
        <label style="body" textColor={role.textLong} text="花费" />
        <image id="imgMoney" width={40} height={40} />
        <label id="labUseMoney" style="strong" />
      </group>
      {children}
      <Btn id="btnCancel" kind="plain" label="取消" left={40} bottom={48} width={260} />
      <Btn id="btnBuy" kind="primary" label="购买" right={40} bottom={48} width={260} />
    </Popup>
  );
}

import { type Children, role } from '#engine/skin';
import { Answers, Popup } from './frames.tsx';

/** The popup that sells some of one thing. */
export function GoodsPanel({ children }: { children?: Children }) {
  return (
    <Popup>
      <group
        left={40}
        right={40}
        top={140}
        bottom={164}
        layout={{ type: 'vertical', gap: 28, horizontalAlign: 'center' }}
      >
        <group percentWidth={100}>
          <component id="slotItem" class="SlotItem" left={0} top={0} />
          <group left={148} right={0} top={4} layout={{ type: 'vertical', gap: 10 }}>
            <label id="labItemName" style="strong" />
            <label id="labDes" style="label" textColor={role.textLong} percentWidth={100} />
          </group>
        </group>
        <group id="grpInput">
          <component id="inputNumCon" class="InputNumCom" />
        </group>
        <label
          id="labCount"
          style="body"
          textColor={role.textLong}
          textAlign="center"
          percentWidth={100}
          includeInLayout={false}
        />
        <group id="grpLabContent" visible={false} layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}>
          <label style="body" textColor={role.textLong} text="花费" />
          <image id="imgMoney" width={40} height={40} />
          <label id="labUseMoney" style="strong" />
        </group>
        {children}
      </group>
      <Answers no={['btnCancel', '取消']} yes={['btnBuy', '购买']} />
    </Popup>
  );
}

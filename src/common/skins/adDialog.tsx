import { type Children, role } from '#engine/skin';
import { Answers, Popup } from './frames.tsx';

interface AdDialogProps {
  children?: Children;
  /** Stands before the number that `setItemCount` gives. */
  countHead?: string;
  /** Stands behind it. */
  countTail?: Children;
  /** Stands below what `setItemCount` gives. */
  note?: Children;
}

/** The popup of an offer for an advert or a coupon. */
export function AdDialog({ children, countHead, countTail, note }: AdDialogProps) {
  return (
    <Popup>
      <group
        left={40}
        right={40}
        top={140}
        bottom={160}
        layout={{ type: 'vertical', gap: 16, horizontalAlign: 'center' }}
      >
        <label
          id="labDis"
          style="body"
          lineSpacing={10}
          textColor={role.textLong}
          textAlign="center"
          percentWidth={100}
        />
        {children}
        <group layout={{ type: 'horizontal', gap: countTail ? 6 : 0, verticalAlign: 'middle' }}>
          {countHead !== undefined && <label style="label" textColor={role.textSoft} text={countHead} />}
          <label id="labItemCount" style="label" textColor={role.textSoft} />
          {countTail}
        </group>
        {note}
        <toggle id="cboxAd" skinName="AdCheckSkin" />
      </group>
      <Answers no={['btnBack', '取消']} yes={['btnAd', '观看']} />
    </Popup>
  );
}

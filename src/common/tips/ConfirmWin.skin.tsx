/*
 * Builds one layout and registers it under two names, for the plain question and for the one
 * before a purchase. The button group starts empty; the window fills it with one button per label.
 */
import { role, skin } from '#engine/skin';
import { Popup } from '../skins/frames.tsx';

/**
 * The picture and its line belong to the state "pack" alone, which the window picks when it gets a
 * packItem.
 */
function ConfirmSkin() {
  return (
    <skin states={['normal', 'pack']}>
      <Popup>
        <group
          left={56}
          right={56}
          top={140}
          bottom={176}
          layout={{ type: 'vertical', gap: 16, horizontalAlign: 'center' }}
        >
          <image id="packIcon" width={120} height={120} only="pack" />
          <label id="labContent" style="body" textColor={role.textLong} textAlign="center" percentWidth={100} />
          <label
            id="labAddDesc"
            style="caption"
            textColor={role.textSoft}
            textAlign="center"
            percentWidth={100}
            only="pack"
          />
          <label id="labCd" style="caption" textColor={role.textSoft} visible={false} />
        </group>
        <group id="btnGroup" horizontalCenter={0} bottom={48} layout={{ type: 'horizontal', gap: 20 }} />
      </Popup>
    </skin>
  );
}

skin('ConfirmSkin', ConfirmSkin());
skin('ConfirmBuySkin', ConfirmSkin());

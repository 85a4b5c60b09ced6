import { role, skin } from '#engine/skin';
import { Popup } from '../../skins/frames.tsx';

skin(
  'RuleBtnSkin',
  <skin width={80} height={80} states={['up', 'down', 'disabled']}>
    <image
      source="kit_json.btn_info"
      width={52}
      height={52}
      horizontalCenter={0}
      verticalCenter={0}
      when={{ down: { source: 'kit_json.btn_info_down' } }}
    />
  </skin>,
);

skin(
  'RuleTipsViewSkin',
  <skin>
    <Popup dismiss>
      <scroller id="eScroller" left={48} right={48} top={136} bottom={56}>
        <group>
          <label id="labRule" style="body" textColor={role.textLong} left={0} right={0} />
        </group>
      </scroller>
    </Popup>
  </skin>,
);

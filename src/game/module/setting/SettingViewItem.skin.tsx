import { bind, role, skin } from '#engine/skin';
import { Switch } from '#skins/fields';

skin(
  'SettingViewItemSkin',
  <skin width={540} height={88}>
    <label style="strong" textColor={role.text} left={24} verticalCenter={0} text={bind('data.name')} />
    <Switch id="btnSwitch" right={16} verticalCenter={0} />
  </skin>,
);

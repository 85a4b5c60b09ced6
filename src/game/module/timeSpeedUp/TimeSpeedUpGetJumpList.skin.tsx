import { bind, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';

skin(
  'TimeSpeedUpGetJumpListSkin',
  <skin width={540} height={96}>
    <image id="imgBg" {...FULL} />
    <label style="strong" textColor={role.text} left={44} verticalCenter={0} maxWidth={300} text={bind('data.text')} />
    <Btn id="btnGo" kind="go" size="s" label="前往" right={20} verticalCenter={0} />
  </skin>,
);

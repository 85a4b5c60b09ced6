import { role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';
import { Identity, Signature } from './profile.tsx';

skin(
  'OtherRoleInfoPanelSkin',
  <skin>
    <Popup height={620} dismiss>
      <Identity top={128} />
      <label id="labGuild" style="label" textColor={role.textLong} left={52} top={322} />
      <Signature top={368} prompt="这个人还没有写下签名" />
      <group horizontalCenter={0} bottom={48} layout={{ type: 'horizontal', gap: 20 }}>
        <Btn id="btnChat" kind="plain" label="聊天" width={260} visible={false} includeInLayout={false} />
        <Btn id="btnFriend" kind="primary" label="添加好友" width={260} />
      </group>
    </Popup>
  </skin>,
);

import { FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';
import { Identity, Signature } from './profile.tsx';

skin(
  'ProfileTileSkin',
  <skin width={169} height={132} states={['up', 'down']}>
    <image source="kit_json.card" {...FULL} when={{ down: { source: 'kit_json.well' } }} />
    <image id="iconDisplay" width={64} height={64} horizontalCenter={0} top={18} />
    <label id="labelDisplay" style="label" textColor={role.textLong} horizontalCenter={0} bottom={14} />
  </skin>,
);

function Tile({ id, icon, label }: { id: string; icon: string; label: string }) {
  return <button id={id} skinName="ProfileTileSkin" icon={`profile_json.${icon}`} label={label} />;
}

skin(
  'RoleInfoPanelSkin',
  <skin>
    <Popup dismiss>
      <Identity top={128} ownName />
      <Signature top={324} prompt="点这里写下个性签名" />
      <group
        left={40}
        right={40}
        top={444}
        bottom={192}
        layout={{ type: 'tile', horizontalGap: 16, verticalGap: 16, requestedColumnCount: 3 }}
      >
        <Tile id="btnBag" icon="bag" label="背包" />
        <Tile id="btnFrame" icon="frame" label="头像框" />
        <Tile id="btnSetting" icon="setting" label="设置" />
        <Tile id="btnFit" icon="fit" label="屏幕适配" />
        <Tile id="btnCode" icon="code" label="兑换码" />
        <Tile id="btnFeedback" icon="feedback" label="意见反馈" />
        <group id="grpQuestionnaire">
          <Tile id="btnQuestionnaire" icon="questionnaire" label="问卷调查" />
        </group>
      </group>
      <Btn id="btnLogout" kind="plain" label="退出登录" horizontalCenter={0} bottom={88} width={260} />
      <label id="labVersion" style="caption" textColor={role.textSoft} left={48} bottom={36} />
      <label id="labGroup" style="caption" textColor={role.textSoft} right={48} bottom={36} />
    </Popup>
  </skin>,
);

import { SettingKey } from '#core/SettingKey';
import { skin } from '#engine/skin';
import { Popup } from '#skins/frames';
import { Hairline, Panel } from '#skins/panels';

const SWITCHES = [
  { settingKey: SettingKey.MUSIC, name: '背景音乐' },
  { settingKey: SettingKey.SOUND_EFFECT, name: '音效' },
  { settingKey: SettingKey.MESSAGE, name: '消息提醒' },
  { settingKey: SettingKey.DRAGON_PLAY, name: '角色动画' },
];

skin(
  'SettingViewSkin',
  <skin>
    <Popup height={680} title="设置" dismiss>
      <group id="grpTitle" horizontalCenter={0} top={56} width={240} height={64} touchEnabled />
      <Panel kind="well" left={40} right={40} top={140} height={SWITCHES.length * 96}>
        {SWITCHES.map((data, i) => [
          <component id={data.settingKey} class="SettingCom" left={0} right={0} top={i * 96 + 4} data={data} />,
          i > 0 && <Hairline left={24} right={24} top={i * 96} />,
        ])}
      </Panel>
      <image id="imgOrnament" source="kit_json.emblem_wardrobe" horizontalCenter={0} bottom={36} touchEnabled />
    </Popup>
  </skin>,
);

import { role, skin } from '#engine/skin';
import { Popup } from '#skins/frames';

const ADVICE = [
  '抵制不良游戏，拒绝盗版游戏',
  '注意自我保护，谨防受骗上当',
  '适度游戏益脑，沉迷游戏伤身',
  '合理安排时间，享受健康生活',
];

skin(
  'CounselSkin',
  <skin>
    <Popup title="健康游戏忠告" height={400} dismiss>
      <group horizontalCenter={0} top={150} layout={{ type: 'vertical', gap: 22, horizontalAlign: 'center' }}>
        {ADVICE.map(text => (
          <label style="body" textColor={role.textLong} text={text} />
        ))}
      </group>
    </Popup>
  </skin>,
);

import { color, role, skin } from '#engine/skin';
import { Popup } from '#skins/frames';

skin(
  'LoginServerListSkin',
  <skin width={540} height={80} states={['up', 'down']}>
    <image
      source="kit_json.card"
      left={0}
      right={0}
      top={0}
      bottom={0}
      when={{ down: { source: 'kit_json.card_on' } }}
    />
    <image id="imgStatus" left={28} verticalCenter={0} />
    <group left={64} verticalCenter={-1} layout={{ type: 'horizontal', verticalAlign: 'middle' }}>
      <label id="labServer" style="body" textColor={role.text} />
      <label id="labName" style="body" textColor={role.text} />
    </group>
    <label style="label" bold textColor={color.blush[600]} text="进入" right={28} verticalCenter={-1} />
  </skin>,
);

const LEGEND = { liuc: '流畅', yongji: '拥挤', weihu: '维护' };

skin(
  'LoginServerTipsViewSkin',
  <skin>
    <Popup height={500} dismiss>
      <label style="label" textColor={role.textSoft} text="最近登录" left={44} top={132} />
      <list
        id="listRecent"
        itemRenderer="LoginServerList"
        left={40}
        right={40}
        top={172}
        height={80}
        layout={{ type: 'vertical' }}
      />
      <scroller left={40} right={40} top={272} bottom={104}>
        <list id="listServers" itemRenderer="LoginServerList" layout={{ type: 'vertical', gap: 12 }} />
      </scroller>
      <group horizontalCenter={0} bottom={52} layout={{ type: 'horizontal', gap: 10, verticalAlign: 'middle' }}>
        {Object.entries(LEGEND).flatMap(([state, text]) => [
          <image source={`login_json.pic_${state}`} />,
          <label style="caption" textColor={role.textSoft} text={`${text}  `} />,
        ])}
      </group>
    </Popup>
  </skin>,
);

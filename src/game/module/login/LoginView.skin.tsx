import { color, FULL, role, size, skin } from '#engine/skin';
import { Btn, RoundBtn } from '#skins/buttons';

skin(
  'LoginServerSkin',
  <skin states={['up', 'down', 'disabled']}>
    <image source="login_json.pill" {...FULL} when={{ down: { source: 'login_json.pill_down' } }} />
    <image id="imgStatus" source="login_json.pic_liuc" left={30} verticalCenter={0} />
    <group left={64} verticalCenter={-1} layout={{ type: 'horizontal', verticalAlign: 'middle' }}>
      <label id="labServer" style="body" textColor={role.text} />
      <label id="labName" style="body" textColor={role.text} />
    </group>
    <label style="label" bold textColor={color.blush[600]} text="换区" right={50} verticalCenter={-1} />
    <image source="kit_json.glyph_next" width={24} height={24} right={20} verticalCenter={0} />
  </skin>,
);

skin(
  'LoginTickSkin',
  <skin width={size.touch} height={size.touch} states={['up', 'upAndSelected', 'down', 'downAndSelected']}>
    <image
      source="kit_json.check_off"
      right={7}
      verticalCenter={0}
      when={{ upAndSelected: { source: 'kit_json.check_on' }, downAndSelected: { source: 'kit_json.check_on' } }}
    />
  </skin>,
);

skin(
  'LoginSkin',
  <skin states={['native', 'custom']}>
    <group id="backdrop">
      <image source="login_bg_jpg" horizontalCenter={0} bottom={0} />
    </group>
    <group id="content">
      <group id="grpScene" horizontalCenter={0} bottom={0} touchEnabled={false} touchChildren={false} />
      <group
        id="grpModel"
        horizontalCenter={0}
        bottom={-140}
        scaleX={1.39}
        scaleY={1.39}
        touchEnabled={false}
        touchChildren={false}
      />
      <image source="login_json.veil" left={0} right={0} bottom={0} height={420} touchEnabled={false} />
      <image source="logo_png" horizontalCenter={0} top={96} />
      <group id="grpGm" {...FULL}>
        {[0, 1, 2, 3, 4].map(i => (
          <rect fill={color.white} alpha={0} left={0} top={320 + i * 100} width={100} height={100} />
        ))}
      </group>
      <RoundBtn id="btnAge" glyph="info" right={16} top={20} />
      <RoundBtn id="btnNotice" glyph="log" right={16} top={112} visible={false} />

      <group id="grpAccount" horizontalCenter={0} bottom={292} width={500} height={72} only="custom">
        <image source="login_json.pill_input" {...FULL} />
        <image source="login_json.user" width={28} height={28} left={28} verticalCenter={0} />
        <input
          id="inputAccount"
          style="body"
          prompt="请输入账号"
          maxChars={32}
          left={68}
          right={28}
          top={0}
          height={72}
        />
      </group>
      <button id="btnServer" skinName="LoginServerSkin" horizontalCenter={0} bottom={208} width={500} height={72} />
      <group id="grpStart" horizontalCenter={0} bottom={90} width={size.button.l.w} height={size.button.l.h}>
        {/* The button itself fades in and out: so its word does. */}
        <image source="kit_json.btn_primary_l" {...FULL} touchEnabled={false} />
        <Btn id="btnStart" kind="primary" size="l" label="开始游戏" />
      </group>
      <group horizontalCenter={-16} bottom={8} layout={{ type: 'horizontal', verticalAlign: 'middle', gap: 7 }}>
        <toggle id="btnGou" skinName="LoginTickSkin" />
        <label id="labConsent" style="caption" textColor={role.textLong} />
      </group>
    </group>
  </skin>,
);

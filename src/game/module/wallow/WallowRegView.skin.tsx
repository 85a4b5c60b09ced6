import { role, skin } from '#engine/skin';
import { Answers, Popup } from '#skins/frames';

skin(
  'WallowRegViewSkin',
  <skin>
    <Popup height={580} close={false}>
      <label
        style="label"
        textColor={role.textSoft}
        textAlign="center"
        text="根据国家规定，游戏用户需要完成实名登记"
        left={40}
        right={40}
        top={132}
      />
      <label style="strong" textColor={role.text} text="姓名" left={56} top={211} />
      <component class="FieldGround" left={160} right={40} top={184} height={80} />
      <input
        id="inputName"
        style="body"
        prompt="请输入真实姓名"
        maxChars={20}
        left={184}
        right={64}
        top={184}
        height={80}
      />
      <label style="strong" textColor={role.text} text="身份证" left={56} top={315} />
      <component class="FieldGround" left={160} right={40} top={288} height={80} />
      <input
        id="inputId"
        style="body"
        prompt="请输入18位身份证号"
        restrict="0-9Xx"
        maxChars={18}
        left={184}
        right={64}
        top={288}
        height={80}
      />
      <label
        style="caption"
        textColor={role.textSoft}
        textAlign="center"
        text="信息只用于防沉迷验证，不会另作他用"
        left={40}
        right={40}
        top={396}
      />
      <Answers no={['btnGuest', '游客体验']} yes={['btnSend', '提交']} />
    </Popup>
  </skin>,
);

import { role, skin } from '#engine/skin';
import { CheckBox, Field } from '#skins/fields';
import { Answers, Popup } from '#skins/frames';

skin(
  'FeedbackPanelSkin',
  <skin>
    <Popup height={700} title="意见反馈" dismiss>
      <group horizontalCenter={0} top={128} layout={{ type: 'horizontal', gap: 36 }}>
        {['功能建议', '遇到问题', '其他'].map((label, i) => (
          <CheckBox id={`option${i}`} label={label} />
        ))}
      </group>
      <Field
        id="txtContent"
        prompt="请写下你的想法，至少10个字"
        multiline
        left={40}
        right={40}
        top={216}
        height={296}
      />
      <label id="labCount" style="caption" textColor={role.textSoft} right={44} top={518} />
      <Answers no={['btnCancel', '取消']} yes={['btnOk', '提交']} />
    </Popup>
  </skin>,
);

import { color, FULL, role, skin } from '#engine/skin';
import { Btn, RoundBtn } from '#skins/buttons';
import { Field } from '#skins/fields';
import { Answers, Popup } from '#skins/frames';
import { EmptyState, RowGround, ScrollList, Tabs } from '#skins/panels';

skin(
  'FriendAddNewTipsViewSkin',
  <skin>
    <Popup height={1000} dismiss>
      <Tabs id="tabBar" width={540} left={40} top={124} />
      <component
        id="viewStack"
        class="ViewStackEx"
        left={0}
        right={0}
        top={212}
        bottom={0}
        elementsContent={[{ t: 'FriendAddNewSeekPanel' }, { t: 'FriendAddNewApplyPanel' }]}
      />
    </Popup>
  </skin>,
);

skin(
  'FriendAddNewSeekPanelSkin',
  <skin {...{ percentWidth: 100, percentHeight: 100 }}>
    <Field id="editStr" prompt="名字或编号" maxChars={12} left={40} right={204} top={0} />
    <RoundBtn id="btnRemove" glyph="close" right={210} top={0} />
    <Btn id="btnSeek" kind="primary" size="s" label="查找" right={40} top={0} width={152} />
    <label id="labTitle" style="strong" textColor={role.text} left={48} top={104} />
    <ScrollList id="list" itemRenderer="FriendAddNewList" left={16} right={16} top={148} bottom={140} />
    <Btn id="btnTab" kind="plain" label="换一批" horizontalCenter={0} bottom={44} width={260} />
  </skin>,
);

skin(
  'FriendAddNewApplyPanelSkin',
  <skin {...{ percentWidth: 100, percentHeight: 100 }}>
    <ScrollList id="list" itemRenderer="FriendAddNewList" left={16} right={16} top={0} bottom={150} />
    <EmptyState id="grpEmpty" text="门外一个人也没有" emblem="friend" horizontalCenter={0} top={140} visible={false} />
    <group id="grpButtons" {...FULL}>
      <Answers no={['btnRefuse', '全部拒绝']} yes={['btnAllow', '全部同意']} />
    </group>
  </skin>,
);

skin(
  'FriendAddNewListSkin',
  <skin height={112}>
    <RowGround />
    <component id="roleCom" class="RoleHeadCom" scaleX={0.36} scaleY={0.36} left={12} verticalCenter={0} />
    <label id="labName" style="strong" size={24} textColor={role.text} left={114} top={24} />
    <label id="labPro" style="caption" textColor={role.textSoft} left={114} top={64} />
    <Btn id="imgAdd" kind="go" size="s" label="按门铃" right={16} verticalCenter={0} width={136} />
    <Btn id="imgGx" kind="go" size="s" label="开门" right={16} verticalCenter={0} width={136} />
    <label id="labAsked" style="label" textColor={color.plum[400]} text="已申请" right={46} verticalCenter={0} />
  </skin>,
);

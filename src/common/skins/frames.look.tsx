import type { GroupBg } from '#core/windows/GroupBg';
import { role } from '#engine/skin';
import { Samples, type Scenes, scene } from '#look';
import { Btn } from './buttons.tsx';
import { ActionBar, Answers, Popup, WindowFrame } from './frames.tsx';
import { EmptyState, Hairline, Panel, RowGround, Tabs } from './panels.tsx';

const ROWS = [
  ['friend', '苏晚送来一份心意', '刚刚 · 体力 5 点'],
  ['event', '春日时装周 · 参赛礼', '今天 09:30 · 小城时装协会'],
  ['arena', '竞技场赛季结算', '昨天 · 本季第 128 名'],
] as const;

function Rows() {
  return (
    <>
      {ROWS.map(([emblem, title, note], i) => (
        <group left={24} right={24} top={224 + i * 144} height={128}>
          <RowGround />
          <image source={`kit_json.emblem_${emblem}`} width={64} height={64} left={32} verticalCenter={0} />
          <label style="strong" text={title} left={124} top={26} />
          <label style="label" bold={false} textColor={role.textSoft} text={note} left={124} top={70} />
          <Btn kind="go" size="s" label="领取" right={24} verticalCenter={0} />
        </group>
      ))}
    </>
  );
}

export default {
  window: scene<{ tabBar: { selectedIndex: number } }>(
    <skin width={720} height={1280}>
      <WindowFrame title="邮件" ruleId={1}>
        <Tabs id="tabBar" left={24} top={132} items={['全部', '系统', '好友', '活动']} />
        <Rows />
        <ActionBar>
          <Btn kind="plain" label="删除已读" />
          <Btn kind="primary" label="一键领取" percentWidth={100} />
        </ActionBar>
      </WindowFrame>
    </skin>,
    () => {},
  ),

  empty: (
    <skin width={720} height={1280}>
      <WindowFrame title="好友" back>
        <EmptyState text="还没有好友，去认识新朋友吧" emblem="friend" horizontalCenter={0} verticalCenter={-40}>
          <Btn kind="go" label="添加好友" />
        </EmptyState>
      </WindowFrame>
    </skin>
  ),

  popup: scene<{ groupBg: GroupBg }>(
    <skin width={720} height={1280}>
      <Popup title="提示" height={588} ruleId={1}>
        <label style="body" text="确定用 120 钻石购买「春日花园」礼包吗？" horizontalCenter={0} top={136} />
        <Panel kind="well" left={40} right={40} top={200} height={190} />
        <Answers no={['btnNo', '取消']} yes={['btnYes', '确定']} />
      </Popup>
    </skin>,
    () => {},
  ),

  panels: (
    <Samples>
      {(['card', 'well', 'glass', 'card_on'] as const).map(kind => (
        <Panel kind={kind} width={672} height={112}>
          <label style="body" text={kind} left={24} verticalCenter={0} />
          {kind === 'card' && <Hairline left={24} right={24} bottom={24} />}
        </Panel>
      ))}
    </Samples>
  ),
} satisfies Scenes;

import { bind, color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';

skin(
  'MemoryViewSkin',
  <skin>
    <Popup height={620} title="回忆" dismiss>
      <scroller left={36} right={36} top={136} height={320}>
        <list id="list" itemRenderer="MemoryList" layout={{ type: 'horizontal', gap: 8 }} />
      </scroller>
      <Btn id="eShowBtn" kind="primary" horizontalCenter={0} bottom={48} width={260} />
    </Popup>
  </skin>,
);

skin(
  'MemoryListSkin',
  <skin width={176} height={316} states={['up', 'down']}>
    <rect id="eEffImage" fill={color.blush[400]} radius={16} {...FULL} bottom={36} only="down" />
    <image id="eBgImage" fillMode="cover" left={6} right={6} top={6} bottom={42} />
    <label
      id="eNameLabel"
      style="label"
      textColor={role.text}
      text={bind('data.picName')}
      horizontalCenter={0}
      bottom={4}
    />
  </skin>,
);

/** Entrances for testers, over the picture on display. */
skin(
  'TaskPanelSkin',
  <skin>
    <image id="eBgImage" fillMode="cover" {...FULL} />
    <group
      horizontalCenter={0}
      bottom={48}
      layout={{ type: 'tile', requestedColumnCount: 2, horizontalGap: 16, verticalGap: 12 }}
    >
      <Btn id="eStoryBtn" kind="plain" label="故事" width={260} />
      <Btn id="eGiftBtn" kind="plain" label="礼物" width={260} />
      <Btn id="eGameBtn" kind="plain" label="拆拆礼物" width={260} />
      <Btn id="eFetterBtn" kind="plain" label="羁绊" width={260} />
      <Btn id="eMailBtn" kind="plain" label="邮件" width={260} />
      <Btn id="eStory1Btn" kind="plain" label="对话" width={260} />
      <Btn id="eStory2Btn" kind="plain" label="对决" width={260} />
      <Btn id="eStory3Btn" kind="plain" label="时尚天梯" width={260} />
      <Btn id="eMemoryBtn" kind="primary" label="回忆" width={260} />
    </group>
  </skin>,
);

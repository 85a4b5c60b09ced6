import { color, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';

const Mark = () => <rect fill={color.gold[300]} radius={5} width={10} height={10} y={17} />;

skin(
  'WorkTimerSkin',
  <skin width={440} height={80}>
    <image source="kit_json.label" left={0} right={0} top={4} bottom={4} />
    <group
      id="grpWaiting"
      left={28}
      top={20}
      height={40}
      layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}
    >
      <label id="labWork" style="label" textColor={color.white} />
      <Mark />
      <Mark />
      <Mark />
    </group>
    <label id="labTime" style="strong" textColor={color.gold[200]} right={152} top={14} />
    <component
      id="bar"
      class="ProgressBarEx"
      skinName="ProgressBarExSkin"
      thumbSoure="kit_json.bar_gold"
      bgSoure="kit_json.bar_track"
      slideDuration={0}
      left={28}
      bottom={10}
      width={260}
      height={12}
    />
    <Btn id="eTimeSpeedUpBtn" kind="reward" size="s" label="加速" right={4} verticalCenter={0} width={128} />
  </skin>,
);

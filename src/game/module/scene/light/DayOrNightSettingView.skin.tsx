import { color, FULL, role, size, skin } from '#engine/skin';
import { Btn, RoundBtn } from '#skins/buttons';

const A = 'assets/ui/places/light/';

const CHOICES = [
  ['day', '始终白天', '太阳不下班'],
  ['clock', '跟随时间', '日出日落都准时'],
  ['now', '保持当前', '就停在这一刻'],
  ['night', '始终夜晚', '灯火一直亮着'],
] as const;

const Choice = (i: number) => {
  const [kind, name, words] = CHOICES[i]!;
  const isDark = kind === 'night';
  return (
    <group
      id={`item_${i}`}
      left={52 + (i % 2) * 312}
      top={432 + Math.floor(i / 2) * 196}
      width={304}
      height={184}
      touchChildren={false}
    >
      <image source={`${A}plate_${kind}.png`} width={304} height={192} />
      <image id={`imgSelect_${i}`} source={`${A}plate_${kind}_on.png`} width={304} height={192} visible={false} />
      <image source={`${A}choice_${kind}.png`} width={120} height={120} left={14} verticalCenter={0} />
      <label style="strong" size={28} textColor={isDark ? color.white : role.text} text={name} left={146} top={52} />
      <label style="caption" textColor={isDark ? color.lilac[200] : role.textLong} text={words} left={146} top={98} />
      <image id={`imgCheckBox_${i}`} source="kit_json.tick" right={-6} top={-6} visible={false} />
    </group>
  );
};

const street = { width: 584, height: 292, left: 68, top: 88 };

/** The street through half a clock. Sun and moon go along its rim, and sink behind the body that it stands on. */
skin(
  'DayOrNightSettingSkin',
  <skin states={['state0', 'state1', 'state2', 'state3']}>
    <component id="touchBg" class="Shade" />
    <image
      source={`${A}sky.jpg`}
      fillMode="cover"
      {...FULL}
      top={-size.stage.notch}
      bottom={-size.stage.notch}
      touchEnabled={false}
    />
    <group id="grpShowAction" {...FULL}>
      <label id="labTitle" style="title" horizontalCenter={0} top={34} />
      <group id="grpClock" width={720} horizontalCenter={0} verticalCenter={50} height={1100}>
        <image
          id="imgStreet"
          {...street}
          source={`${A}hours.png`}
          when={{ state0: { source: `${A}day.png` }, state3: { source: `${A}night.png` } }}
        />
        <image id="imgBefore" {...street} alpha={0} />
        <image source={`${A}rim.png`} width={672} height={336} left={24} top={44} />
        <image id="imgSun" source={`${A}sun.png`} width={150} height={150} />
        <image id="imgMoon" source={`${A}moon.png`} width={150} height={150} />
        <image source={`${A}at_18.png`} width={110} height={64} horizontalCenter={0} top={34} />
        <image source={`${A}at_6.png`} width={96} height={56} left={4} top={318} />
        <image source={`${A}at_6.png`} width={96} height={56} right={4} top={318} />
        <image source={`${A}body.png`} left={12} top={372} />
        {[0, 1, 2, 3].map(Choice)}
        <Btn id="btnSave" kind="primary" size="l" label="保存" horizontalCenter={0} top={836} width={400} />
      </group>
      <RoundBtn id="btnClose" glyph="close" right={8} top={16} />
    </group>
  </skin>,
);

import { color, FULL, role, skin } from '#engine/skin';
import { family } from '#engine/skin/tokens';
import { RoundBtn } from '#skins/buttons';
import { Room } from '#skins/rooms';

const A = 'assets/ui/menu/';

skin(
  'PosterListSkin',
  <skin>
    <Room ground={<image source={`${A}sky.jpg`} width={960} height={1560} horizontalCenter={0} top={0} />}>
      <group width={720} horizontalCenter={0} bottom={0} layout={{ type: 'vertical' }}>
        <group width={720} height={224}>
          <image source={`${A}roof.png`} {...FULL} />
          <group width={280} height={100} horizontalCenter={0} top={82}>
            <image id="imgTitle" {...FULL} />
            <label id="labTitle" style="title" textColor={color.plum[900]} horizontalCenter={0} top={32} />
          </group>
        </group>
        <component
          id="list"
          class="CustomList"
          width={720}
          itemRenderer="PosterListItemRander"
          layout={{ type: 'vertical' }}
        />
      </group>
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={16} />
    </Room>
  </skin>,
);

function Storey() {
  return (
    <skin width={720} height={352} states={['normal', 'mirrored']}>
      <group id="container" width={720} height={352}>
        <image id="imgBar" {...FULL} />
        <image id="imgRole" width={400} height={336} top={0} x={312} when={{ mirrored: { x: 8 } }} />
        <image id="imgLock" left={20} top={14} width={680} height={324} />
        <image
          id="imgSnore"
          source={`${A}snore.png`}
          width={100}
          height={90}
          x={576}
          top={26}
          when={{ mirrored: { x: 220 } }}
        />
        <group id="grpSign" width={264} height={116} x={184} y={12} anchorX={132} when={{ mirrored: { x: 536 } }}>
          <image id="imgTitle" {...FULL} />
          <label id="labTitle" size={36} textColor={role.text} horizontalCenter={0} top={47} />
          <image id="imgRed" source="commom_json.com_red" width={22} height={22} right={-4} top={26} />
        </group>
        <group id="grpLogo" width={330} height={176} left={52} top={12} when={{ mirrored: { left: 404 } }}>
          <image source="kit_json.lock" width={48} height={48} left={236} top={14} />
          <group height={44} left={0} top={128}>
            <rect fill={color.plum[900]} alpha={0.86} radius={22} {...FULL} />
            <label id="labLock" style="label" textColor={color.white} left={20} right={20} verticalCenter={-1} />
          </group>
        </group>
      </group>
    </skin>
  );
}

skin('PosterListItemSkin', <Storey />);
skin('TuJianBtnListItemSkin', <Storey />);

const MODES = [
  ['score', '经营评分'],
  ['arena', '时尚天梯'],
  ['tower', '风格进阶'],
  ['trial', '搭配考验'],
] as const;

function Cabin({ number, mode, name }: { number: number; mode: string; name: string }) {
  return (
    <group id={`grpBase${number}`} width={420} height={460} anchorX={210} anchorY={230}>
      <image source={`${A}${mode}.png`} {...FULL} />
      <label size={44} fontFamily={family.display} textColor={role.text} text={name} horizontalCenter={0} top={346} />
      <image id={`imgLock${number}`} source="kit_json.lock" width={80} height={80} horizontalCenter={0} top={30} />
      {mode === 'trial' && (
        <image id="imgRed4" source="commom_json.com_red" width={24} height={24} right={54} top={326} visible={false} />
      )}
      <group id={`grpBaseBtn${number}`} left={14} right={14} top={10} bottom={10} touchEnabled />
    </group>
  );
}

/** On taller screens the wheel keeps to the middle, and the snow and the sky take the rest. */
skin(
  'WanFaViewSkin',
  <skin>
    <Room ground={<image source={`${A}fair.jpg`} width={960} height={1600} horizontalCenter={0} verticalCenter={16} />}>
      <group width={720} height={1280} horizontalCenter={0} verticalCenter={96}>
        <image
          id="imgLamps"
          source={`${A}lamps.png`}
          width={480}
          height={480}
          x={360}
          y={282}
          anchorX={240}
          anchorY={240}
          alpha={0}
        />
        <group id="grpBase" width={720} height={1280}>
          {MODES.map(([mode, name], i) => (
            <Cabin number={i + 1} mode={mode} name={name} />
          ))}
        </group>
        <image source={`${A}snowman.png`} width={170} height={220} left={28} top={946} />
        <image source={`${A}presents.png`} width={190} height={156} right={14} top={1010} />
        <RoundBtn id="btnleft" glyph="back" left={12} top={696} />
        <RoundBtn id="btnRight" glyph="next" right={12} top={696} />
      </group>
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={64} />
      <label style="title" textColor={color.white} text="玩 法" left={96} top={78} />
    </Room>
  </skin>,
);

import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Room, Wall } from '#skins/rooms';

const A = 'assets/ui/places/seven/';
/** Boxes as wide as their drawings, each a little out of line; the lowest stands on the floor. */
const WIDE = [268, 290, 312, 334, 356, 380, 404];
const LEAN = [5, -6, 4, -5, 6, -3, 0];
const [HIGH, FLOOR, MIDDLE] = [152, 30, 216];

const Box = ({ day }: { day: number }) => (
  <component
    id={`baseItem${day}` as 'baseItem1'}
    class="BeginnerLoginItem"
    left={MIDDLE - WIDE[day - 1]! / 2 + LEAN[day - 1]!}
    bottom={FLOOR + (7 - day) * HIGH}
    width={WIDE[day - 1]}
  />
);

skin(
  'BeginnerLoginViewSkin',
  <skin>
    <Room ground={<Wall source={`${A}salon.jpg`} />}>
      <image source={`${A}cornice.png`} left={0} right={0} top={0} />
      <group id="grpShowAction" width={720} horizontalCenter={0} top={0} bottom={0}>
        <group id="grpInfo" {...FULL}>
          <image source={`${A}mirror.png`} width={292} height={960} right={6} bottom={140} />
          <group right={40} bottom={140} width={224} height={48}>
            <rect fill={color.plum[900]} radius={24} {...FULL} />
            <label id="labPrize" style="strong" size={24} textColor="#FFE9B8" horizontalCenter={0} top={8} />
          </group>
          <group id="grpItemContent" {...FULL} visible={false}>
            {[7, 6, 5, 4, 3, 2, 1].map(day => (
              <Box day={day} />
            ))}
            <image source={`${A}bow.png`} width={180} height={108} left={131} bottom={1085} />
          </group>
          <Btn id="btnCk" kind="go" label="试穿" right={42} bottom={30} width={220} height={88} visible={false} />
        </group>
        <group id="grpPosition" x={568} bottom={0} visible={false} />
      </group>
      <button id="eBackBtn" skinName="BackBtnSkin" left={8} top={16} />
      <label style="title" text="萌新登录" left={96} top={32} />
      <label id="labWho" style="caption" bold textColor={role.textLong} right={24} top={22} />
      <label id="labLine" style="label" bold={false} textColor={role.textLong} right={24} top={50} />
    </Room>
  </skin>,
);

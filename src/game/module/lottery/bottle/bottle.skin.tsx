import { color, FULL, skin } from '#engine/skin';

const A = 'assets/ui/places/draw/';
const WATER = 'assets/ui/places/wish/';
const SIZE = 196;

/** Ten places about the middle of the screen, in rows of three and two. */
const PLACES = [
  ...[-230, 0, 230].map(x => [x, -470]),
  ...[-115, 115].map(x => [x, -250]),
  ...[-230, 0, 230].map(x => [x, -30]),
  ...[-115, 115].map(x => [x, 190]),
];
const at = (x: number, y: number) => ({ x: x - SIZE / 2, y: y - SIZE / 2, width: SIZE, height: SIZE });

skin(
  'WishDrawEffSkin',
  <skin>
    <group id="backdrop" touchEnabled>
      <group width={0} height={0} horizontalCenter={0} bottom={0}>
        <image id="imgBg" source={`${A}floor.jpg`} width={960} height={1560} anchorX={480} anchorY={1560} />
      </group>
    </group>
    <group id="grpContent" width={0} height={0} horizontalCenter={0} verticalCenter={0}>
      <group id="grpBottle" x={0} y={420} width={220} height={330} anchorX={110} anchorY={165}>
        <image id="imgBottle" source={`${A}bottle.png`} {...FULL} />
      </group>
      {PLACES.map(([x, y], i) => (
        <group id={`grpPopo${i}`} {...at(x!, y!)} />
      ))}
      <group id="grpPopoOne" {...at(0, -120)} />
      {PLACES.map(([x, y], i) => (
        <component id={`item${i}`} class="WishDrawItem" x={x} y={y} visible={false} />
      ))}
    </group>
    <button id="eBackBtn" skinName="BackBtnSkin" left={8} top={16} />
  </skin>,
);

/** A bubble with as many stars as its piece. */
skin(
  'WishPopoSkin',
  <skin width={SIZE} height={SIZE}>
    <image source={`${WATER}bubble_back.png`} {...FULL} />
    <image id="imgStar" horizontalCenter={0} verticalCenter={0} />
    <image source={`${WATER}bubble_front.png`} {...FULL} />
  </skin>,
);

skin(
  'WishDrawItemSkin',
  <skin width={SIZE} height={SIZE}>
    <rect fill={color.cream[50]} radius={24} {...FULL} />
    <image id="imgShow" width={140} height={140} horizontalCenter={0} top={8} />
    <component id="starCom" class="StarCom" horizontalCenter={0} top={152} scaleX={0.8} scaleY={0.8} />
    <group id="imgNew" height={36} right={-6} top={-10}>
      <rect fill={color.alert} radius={18} {...FULL} />
      <label style="label" bold textColor={color.white} text="新" left={12} right={12} verticalCenter={-1} />
    </group>
  </skin>,
);

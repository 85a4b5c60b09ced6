import { type Children, color, FULL, role, skin } from '#engine/skin';

/** What drawers and tabs say beside their sign: new things, how much of it she wears, a lock, a task. */
function Marks({ size, narrow = false }: { size: number; narrow?: boolean }) {
  const side = narrow ? 2 : 6;
  return (
    <>
      <group id="grpLock" {...FULL} visible={false}>
        <image source="kit_json.lock" width={size} height={size} horizontalCenter={0} verticalCenter={-14} />
      </group>
      {/* The tick that worn pieces have, where there is room. A red ground would say that something waits there. */}
      <group id="grpCount" left={side} top={narrow ? 2 : 5} height={26}>
        <rect fill={color.blush[100]} radius={13} {...FULL} />
        {!narrow && <image source="kit_json.tick" width={22} height={22} left={2} verticalCenter={0} />}
        <label
          id="labCount"
          style="caption"
          bold
          textColor={color.blush[700]}
          left={narrow ? 9 : 27}
          right={9}
          verticalCenter={-1}
        />
      </group>
      <image id="imgNew" source="commom_json.com_red" right={side + 2} top={8} />
      <image id="imgBibei" source="kit_json.sparkle" left={4} top={4} visible={false} />
    </>
  );
}

skin(
  'DressUpListTypeItemSkin',
  <skin width={156} height={140} states={['up', 'down']}>
    <image source="kit_json.card" {...FULL} />
    <image id="imgIcon" scaleX={0.45} scaleY={0.45} horizontalCenter={0} verticalCenter={-15} />
    <image id="imgName" scaleX={0.5} scaleY={0.5} horizontalCenter={0} bottom={8} />
    <Marks size={44} />
  </skin>,
);

skin(
  'DressUpListSubTypeItemSkin',
  <skin width={124} height={124} states={['up', 'down']}>
    <image source="kit_json.card" {...FULL} />
    <image id="imgIcon" scaleX={0.38} scaleY={0.38} horizontalCenter={0} verticalCenter={-14} />
    <image id="imgName" scaleX={0.5} scaleY={0.5} horizontalCenter={0} bottom={6} />
    <Marks size={40} />
  </skin>,
);

skin(
  'DressUpListTabItemSkin',
  <skin width={92} height={110} states={['up', 'down']}>
    <image source="kit_json.tab_card" left={4} right={4} top={6} bottom={4} only="down" />
    <image id="imgIcon" scaleX={0.28} scaleY={0.28} horizontalCenter={0} verticalCenter={-12} />
    <image id="imgName" scaleX={0.46} scaleY={0.46} horizontalCenter={0} bottom={12} />
    <Marks size={36} narrow />
  </skin>,
);

/** A piece on the ground of its quality, with what it is best at and, for a theme, what it is worth. */
function Piece({ children }: { children: Children }) {
  return (
    <skin width={156} height={196} states={['up', 'down']}>
      <group left={0} right={0} top={0} height={156}>
        <image id="imgGround" {...FULL} />
        <image id="imgIcon" width={128} height={128} horizontalCenter={0} verticalCenter={5} />
        <image id="imgStars" left={9} top={8} />
        <group id="grpAttr" left={24} bottom={8} height={30} visible={false}>
          <rect fill={color.white} alpha={0.9} radius={15} {...FULL} />
          <label id="labAttr" style="caption" bold left={18} right={12} verticalCenter={-1} />
        </group>
        <image id="imgAttr" width={30} height={30} left={8} bottom={8} />
        {children}
      </group>
      <label id="labName" style="label" textColor={role.textLong} horizontalCenter={0} top={164} maxWidth={164} />
    </skin>
  );
}

skin(
  'DressUpListItemSkin',
  <Piece>
    <group id="grpWear" {...FULL}>
      <image source="kit_json.slot_on" {...FULL} />
      <image source="kit_json.tick" right={-6} bottom={-6} />
    </group>
    <group id="imgNew" right={-4} top={-4} width={46} height={32}>
      <image source="kit_json.flag_new" {...FULL} />
      <label style="caption" bold textColor={color.mint[900]} text="新" horizontalCenter={0} verticalCenter={-1} />
    </group>
  </Piece>,
);

skin(
  'DressUpListSuitItemSkin',
  <Piece>
    <image id="imgPlan" source="kit_json.glyph_save" width={28} height={28} right={10} top={8} />
  </Piece>,
);

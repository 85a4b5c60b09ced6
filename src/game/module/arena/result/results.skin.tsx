import { color, FULL, opacity, role, skin } from '#engine/skin';
import { GoOn, Verdict } from '#skins/verdict';

/** One side of a theme's round: the player at the left, her opponent at the right. */
const Side = ({ i }: { i: 0 | 1 }) => {
  const at = (distance: number) => (i ? { right: distance } : { left: distance });
  return (
    <>
      <component id={`head${i}`} class="RoleHeadCom" {...at(12)} verticalCenter={0} scaleX={0.34} scaleY={0.34} />
      <label id={`labName${i}`} style="caption" textColor={role.textSoft} {...at(108)} top={14} maxWidth={170} />
      <label
        id={`labPower${i}`}
        size={34}
        bold
        textColor={i ? role.textLong : color.blush[600]}
        {...at(108)}
        top={40}
      />
    </>
  );
};

skin(
  'PVPResuleTipsViewSkin',
  <skin>
    <Verdict ribbon={410} wreath={480}>
      <group horizontalCenter={0} bottom={96} width={660} height={296}>
        <image source="kit_json.card_raised" {...FULL} />
        <label id="labScore0" size={48} bold textColor={color.blush[600]} right={400} top={22} />
        <label style="label" bold={false} textColor={role.textSoft} text="总分" horizontalCenter={0} top={40} />
        <label id="labScore1" size={48} bold textColor={role.textLong} left={400} top={22} />
        <rect fill={color.gold[300]} left={36} right={36} top={92} height={2} />
        <list
          id="list"
          itemRenderer="ArenaBattleTipsList"
          left={0}
          top={100}
          width={660}
          height={188}
          layout={{ type: 'vertical', gap: 0 }}
        />
      </group>
      <GoOn />
    </Verdict>
  </skin>,
);

skin(
  'PVPResuleTipsListSkin',
  <skin width={660} height={94}>
    <Side i={0} />
    <image id="imgAttr" width={52} height={52} horizontalCenter={0} verticalCenter={0} />
    <Side i={1} />
  </skin>,
);

/** Where somebody stands, on the ladder's pearly rail. */
const Standing = ({ i, y }: { i: 0 | 1; y: number }) => (
  <group id={`grpRank${i}`} width={560} height={180} x={0} y={y}>
    <image source="kit_json.card_raised" {...FULL} />
    <component id={`head${i}`} class="RoleHeadCom" left={14} top={18} scaleX={0.6} scaleY={0.6} />
    <label id={`labName${i}`} style="strong" textColor={role.text} left={180} top={30} maxWidth={350} />
    <label id={`labRank${i}`} style="body" textColor={color.blush[600]} lineSpacing={8} left={180} top={74} />
  </group>
);

skin(
  'BattleResultPanelSkin',
  <skin>
    <group id="grpBg" {...FULL}>
      <component class="Shade" />
    </group>
    <component class="Shade" depth={opacity.veil} />
    <group id="grpRank" width={560} height={760} horizontalCenter={0} verticalCenter={0}>
      <image id="imgDan" width={136} height={140} horizontalCenter={0} top={0} />
      <label id="labResult" size={52} fontFamily="title, syht" textColor={color.white} horizontalCenter={0} top={146} />
      <label id="labScore" style="strong" textColor="#FFE49A" horizontalCenter={0} top={216} />
      <label
        id="labDes"
        style="body"
        textColor="#FFE3D6"
        text="她今天站得稳。明天你站那儿。"
        horizontalCenter={0}
        top={256}
      />
      <group width={560} height={420} top={300}>
        <Standing i={0} y={0} />
        <Standing i={1} y={220} />
      </group>
      <GoOn bottom={-40} />
    </group>
  </skin>,
);

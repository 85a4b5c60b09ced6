import { color, FULL, opacity, role, skin } from '#engine/skin';
import { RANK_INK } from '#skins/ranking';
import { BEYOND } from '#skins/rooms';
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

const RANK = 'assets/ui/places/rank/';
/** The ranking's ropes and rungs, a third larger. */
const RUNG = { scale: 4 / 3, width: 547, height: 149, step: 172 };

/** Where somebody stands: her rung of the ladder. The player's is the dark one. */
const Standing = ({ i }: { i: 0 | 1 }) => (
  <group id={`grpRank${i}`} width={RUNG.width} height={RUNG.height} x={0} y={i * RUNG.step}>
    <image source={`${RANK}${i ? 'own' : 'plain'}.png`} left={-19} top={-19} width={584} height={192} />
    <component id={`head${i}`} class="RoleHeadCom" left={30} top={17} scaleX={0.48} scaleY={0.48} />
    <label
      id={`labName${i}`}
      style="strong"
      textColor={i ? color.white : role.text}
      left={164}
      top={18}
      maxWidth={250}
    />
    <label
      id={`labRank${i}`}
      style="label"
      textColor={i ? '#FFE49A' : color.blush[600]}
      lineSpacing={6}
      left={164}
      top={60}
    />
    <image id={`imgDan${i}`} width={108} height={111} right={34} top={18} />
  </group>
);

skin(
  'BattleResultPanelSkin',
  <skin>
    <component class="Shade" depth={opacity.veil} />
    <group id="grpBg" {...FULL}>
      <image source={`${RANK}sky.jpg`} fillMode="cover" left={0} right={0} top={BEYOND} bottom={BEYOND} />
      <rect fill={RANK_INK} alpha={0.5} left={0} right={0} top={BEYOND} bottom={BEYOND} />
    </group>
    <group id="grpRank" width={620} height={800} horizontalCenter={0} verticalCenter={0}>
      <group width={RUNG.width} height={400} horizontalCenter={0} top={390}>
        <image
          source={`${RANK}ropes.png`}
          fillMode="repeat"
          width={410}
          height={366}
          scaleX={RUNG.scale}
          scaleY={RUNG.scale}
          top={-134}
        />
        <Standing i={0} />
        <Standing i={1} />
      </group>
      <image id="imgDan" width={204} height={210} horizontalCenter={0} top={-30} />
      <image source={`${RANK}verdict.png`} width={620} height={130} top={150} />
      <label id="labResult" size={52} fontFamily="title, syht" textColor={color.white} horizontalCenter={0} top={171} />
      <label id="labScore" style="heading" textColor="#FFE49A" horizontalCenter={0} top={292} />
      <label
        id="labDes"
        style="body"
        textColor="#FFE3D6"
        text="她今天站得稳。明天你站那儿。"
        horizontalCenter={0}
        top={340}
      />
      <GoOn bottom={-40} />
    </group>
  </skin>,
);

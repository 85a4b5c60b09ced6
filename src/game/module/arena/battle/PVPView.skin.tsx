import { color, FULL, skin } from '#engine/skin';
import { Bar } from '#skins/bars';
import { StageBack, StageFront } from '#skins/stage';

const UNTOUCHED = { touchEnabled: false, touchChildren: false };
const GLASS = '#3A1530';
/** Where the two stand on the stage, which is 720 wide. */
const FEET = { x: [160, 560], y: 968 } as const;
export const PLATE = 262;
/** Their scores come up between them: what each garment is called stands at the left alone, so that neither is covered. */
const ROWS = [
  { x: 241, width: 150 },
  { x: 395, width: 84 },
] as const;

type Which = { i: 0 | 1 };

/** Who stands there. Whoever is hidden by the other comes to the front with a tap. */
const Role = ({ i }: Which) => (
  <group id={`grpRole${i}`} x={FEET.x[i]} y={FEET.y} visible={false}>
    <image source={`pvpView_json.${i ? 'podium_2' : 'podium'}`} x={-160} y={-28} touchEnabled={false} />
    <group id={`grpAvatar${i}`} {...UNTOUCHED} />
    <rect id={`btnRole${i}`} x={-125} y={-680} width={250} height={680} alpha={0} touchEnabled />
  </group>
);

/** Her face, her name and her score; below them the bar that races with the other one. */
const Plate = ({ i }: Which) => {
  const at = (distance: number) => (i ? { right: distance } : { left: distance });
  return (
    <group id={`grpPlate${i}`} width={PLATE} height={140}>
      <rect fill={GLASS} alpha={0.66} radius={46} width={PLATE} height={92} />
      <component id={`head${i}`} class="RoleHeadCom" {...at(0)} top={-7} scaleX={0.44} scaleY={0.44} />
      <label id={`labName${i}`} style="label" textColor="#FFE3D6" {...at(104)} top={12} maxWidth={146} />
      <label id={`labScore${i}`} size={38} bold textColor={i ? color.white : '#FFE49A'} {...at(104)} top={40} />
      <group id={`grpBar${i}`} left={8} right={8} top={102} height={22}>
        <Bar
          id={`eProgress${i}`}
          tone={i ? 'lilac' : 'gold'}
          maximum={1000}
          direction={i ? 'left' : 'right'}
          left={0}
          right={0}
          height={22}
        />
        <image id={`imgGlow${i}`} source="pvpView_json.glow" width={70} height={70} y={-24} />
      </group>
    </group>
  );
};

skin(
  'PVPViewSkin',
  <skin>
    <StageBack id="grpStage" />
    <group id="content" {...FULL}>
      <group id="grpRoles" horizontalCenter={0} bottom={0} width={720} height={1280}>
        <Role i={0} />
        <Role i={1} />
        <group {...UNTOUCHED} {...FULL}>
          <group id="grpScore0" {...ROWS[0]} y={822} />
          <group id="grpScore1" {...ROWS[1]} y={822} />
        </group>
      </group>
      <group {...FULL} {...UNTOUCHED}>
        <StageFront />
        <group id="grpHead" width={720} height={140} horizontalCenter={0}>
          <Plate i={0} />
          <Plate i={1} />
          <image
            id="imgVs"
            source="pvpView_json.vs"
            width={240}
            height={160}
            x={360}
            y={46}
            anchorX={120}
            anchorY={80}
          />
        </group>
        <group id="grpAttr" horizontalCenter={0} width={130} height={170} visible={false}>
          <image id="imgTheme" {...FULL} />
        </group>
        <group id="grpRound" horizontalCenter={0} width={420} height={120} visible={false}>
          <rect fill={GLASS} alpha={0.76} radius={60} {...FULL} />
          <label id="labRound" size={56} fontFamily="title, syht" textColor="#FFE49A" horizontalCenter={0} top={26} />
        </group>
      </group>
      <button id="btnBack" skinName="RoundBtnSkin" icon="kit_json.glyph_back" left={8} top={16} />
    </group>
  </skin>,
);

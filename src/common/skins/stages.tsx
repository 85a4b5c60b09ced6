import { color, FULL, role } from '#engine/skin';

const LINE = 40;

/** The skin of a `StageRow`: a stage, on the line that leads through all of them. */
export const Stage = () => (
  <skin width={572} height={163}>
    <image id="imgTrack" x={LINE - 6} width={12} />
    <image id="imgFill" x={LINE - 6} width={12} />
    <group left={LINE - 20} top={61} width={40} height={40}>
      <rect fill={color.cream[300]} radius={20} {...FULL} />
      <image id="imgTaken" source="kit_json.tick" {...FULL} />
    </group>
    <group left={84} right={0} top={6} bottom={6}>
      <image source="kit_json.well" {...FULL} />
      <label id="labStage" style="strong" textColor={role.text} left={20} verticalCenter={0} />
      <list
        id="listAwards"
        itemRenderer="SlotItemHaveName"
        right={8}
        verticalCenter={0}
        scaleX={0.8}
        scaleY={0.8}
        layout={{ type: 'horizontal', gap: 12 }}
      />
    </group>
  </skin>
);

import { color, FULL, role, skin } from '#engine/skin';

const A = 'assets/ui/places/talk/';

interface SaidProps {
  /** The name has a line of its own. */
  named?: boolean;
  /** Before the name: her rank. */
  ranked?: boolean;
}

/** What somebody says: the tail of the bubble points to her face. */
function Said({ named, ranked }: SaidProps) {
  return (
    <group id="grpMsg" left={0} right={0} height={127}>
      <component
        id="roleCom"
        class="RoleHeadCom"
        scaleX={0.34}
        scaleY={0.34}
        left={14}
        top={0}
        when={{ own: { left: Number.NaN, right: 14 } }}
      />
      {named && (
        <group
          left={112}
          top={0}
          layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}
          when={{ own: { left: Number.NaN, right: 112 } }}
        >
          {ranked && <image id="imgPos" height={24} width={20} />}
          <label id="labName" style="caption" bold textColor={color.plum[700]} />
        </group>
      )}
      <group left={108} top={named ? 29 : 18} when={{ own: { left: Number.NaN, right: 108 } }}>
        <image source={`${A}tip.png`} width={22} height={18} top={12} left={-12} only="others" />
        <image source={`${A}tip_mine.png`} width={22} height={18} top={12} right={-12} scaleX={-1} only="own" />
        <rect fill={color.white} radius={20} {...FULL} when={{ own: { fill: color.blush[600] } }} />
        <label
          id="labDes"
          size={22}
          lineSpacing={5}
          textColor={role.text}
          left={20}
          right={20}
          top={11}
          bottom={10}
          when={{ own: { textColor: color.white } }}
        />
      </group>
    </group>
  );
}

const Stamp = () => (
  <label id="labTime" style="caption" textColor={color.plum[700]} height={28} horizontalCenter={0} textAlign="center" />
);

const rows = { type: 'vertical', horizontalAlign: 'justify' } as const;
const states = ['others', 'own'];

skin(
  'WorldChatItemRenderSkin',
  <skin states={states} layout={rows}>
    <Stamp />
    <Said named />
    <group id="grpGb" height={64} visible={false} includeInLayout={false}>
      <group horizontalCenter={0} top={4} layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}>
        <group>
          <rect id="imgGbBg" fill={color.plum[900]} alpha={0.82} radius={22} {...FULL} />
          <label
            id="labGbDes"
            size={22}
            lineSpacing={2}
            textColor={color.white}
            left={20}
            right={20}
            top={11}
            bottom={11}
          />
        </group>
        <group id="imgLook" width={44} height={44} touchEnabled touchChildren={false}>
          <image source="kit_json.round_light" {...FULL} />
          <image source="kit_json.glyph_eye" width={28} height={28} horizontalCenter={0} verticalCenter={0} />
        </group>
      </group>
    </group>
  </skin>,
);

skin(
  'GuildChatItemRenderSkin',
  <skin states={states} layout={rows}>
    <Stamp />
    <Said named ranked />
  </skin>,
);

skin(
  'FriendChatListSkin',
  <skin states={states} layout={rows}>
    <Stamp />
    <Said />
  </skin>,
);

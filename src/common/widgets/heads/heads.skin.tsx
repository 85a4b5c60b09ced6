import { color, FULL, skin } from '#engine/skin';

/** Drawn for a disc of 200 px; rows scale it. */
skin(
  'RoleHeadSkin',
  <skin width={240} height={240}>
    <group id="grpImg" left={20} top={20} width={200} height={200}>
      <rect fill={color.blush[200]} radius={100} {...FULL} />
      <image id="imgHead" {...FULL} />
    </group>
    <image id="imgHeadFrame" {...FULL} />
    <label
      id="labLock"
      size={36}
      bold
      textColor={color.white}
      stroke={6}
      strokeColor={color.plum[700]}
      horizontalCenter={0}
      bottom={24}
    />
  </skin>,
);

skin(
  'HeadFrameSkin',
  <skin width={156} height={156} states={['up', 'down']}>
    <image source="kit_json.card" {...FULL} when={{ down: { source: 'kit_json.card_on' } }} />
    <image id="imgFrame" left={12} right={12} top={12} bottom={12} />
    <image id="imgLock" source="kit_json.lock" horizontalCenter={0} verticalCenter={0} />
  </skin>,
);

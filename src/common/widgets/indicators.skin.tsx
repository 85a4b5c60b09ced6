import { color, FULL, skin } from '#engine/skin';

skin(
  'StarComSkin',
  <skin width={160} height={30}>
    <group id="grpCont" {...FULL}>
      <list
        id="dgList"
        itemRenderer="Star"
        horizontalCenter={0}
        verticalCenter={0}
        layout={{ type: 'horizontal', gap: 2 }}
      />
    </group>
  </skin>,
);

/** The place stays when the star does not shine. */
skin(
  'StarSkin',
  <skin width={30} height={30}>
    <image source="kit_json.star_off" />
    <image id="imgStar" source="kit_json.star" />
  </skin>,
);

skin(
  'RedPointSkin',
  <skin>
    <image id="imgRed" source="commom_json.com_red" {...FULL} />
    <label
      id="labRed"
      style="caption"
      bold
      textColor={color.white}
      left={11}
      right={11}
      top={6}
      bottom={6}
      textAlign="center"
    />
  </skin>,
);

skin(
  'RewardLiheComSkin',
  <skin width={112} height={112}>
    <image
      id="imgLight"
      source="kit_json.rays"
      width={160}
      height={160}
      horizontalCenter={0}
      verticalCenter={0}
      visible={false}
    />
    <image id="imgBg" source="commom_json.sheet_lwd_normat" horizontalCenter={0} verticalCenter={0} />
    <image
      id="imgReward"
      source="commom_json.ui_lihe_nor"
      width={88}
      height={88}
      horizontalCenter={0}
      verticalCenter={0}
    />
  </skin>,
);

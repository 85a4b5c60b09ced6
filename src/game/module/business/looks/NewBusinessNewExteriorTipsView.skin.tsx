import { color, FULL, role, size, skin } from '#engine/skin';
import { GROUND, Paint, Site } from './site.tsx';

/** How much higher everything stands above the sign with what is better now. */
const SIGN = 56;

const Better = ({ n, name, id }: { n: number; name: string; id?: string }) => (
  <group id={id} height={78}>
    <label style="body" size={26} textColor={role.textLong} text={name} left={0} verticalCenter={0} />
    <label id={`labBefore${n}`} style="strong" size={28} textColor={role.textSoft} right={200} verticalCenter={0} />
    <image source="kit_json.glyph_next" right={146} verticalCenter={0} />
    <label id={`labNow${n}`} size={36} bold textColor={color.mint[700]} right={20} verticalCenter={0} />
  </group>
);

skin(
  'NewBusinessNewExteriorTipsViewSkin',
  <skin>
    <group id="touchBg" {...FULL}>
      <rect fill="#FFF8EE" {...FULL} bottom={-size.stage.notch} />
      <Site lift={SIGN}>
        <image source="site_rays_png" width={1100} height={1100} horizontalCenter={0} bottom={GROUND - 260} />
        <component id="house" class="ShopHouse" left={60} width={600} height={600} bottom={GROUND} />
        <image id="imgHanging" source="cover_down_png" anchorY={700} left={60} bottom={GROUND - 10} />
        <image id="imgCover" source="cover_fallen_png" left={30} bottom={GROUND - 96} />
        <image source="painted_cat_png" width={150} height={123} right={50} bottom={GROUND - 46} />
      </Site>
      <group width={720} height={1000} horizontalCenter={0} top={0}>
        <image id="imgPaper" source="paper_rain_png" />
      </group>
      <Paint title="焕然一新" />
      <group width={620} height={330} horizontalCenter={0} bottom={20}>
        <image source="site_board_png" {...FULL} />
        <group
          {...FULL}
          left={44}
          right={44}
          layout={{ type: 'vertical', horizontalAlign: 'justify', verticalAlign: 'middle' }}
        >
          <Better n={1} id="grpInfo1" name="主推位" />
          <Better n={2} name="商品等级上限" />
          <Better n={3} id="grpInfo3" name="热销收益" />
        </group>
      </group>
    </group>
  </skin>,
);

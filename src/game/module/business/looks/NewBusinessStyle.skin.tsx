import { color, FULL, role, skin } from '#engine/skin';
import { Btn, RoundBtn } from '#skins/buttons';
import { GROUND, Paint, Site } from './site.tsx';

const House = ({ id, visible }: { id: string; visible?: boolean }) => (
  <component id={id} class="ShopHouse" width={600} height={600} visible={visible} />
);

skin(
  'NewBusinessStyleSkin',
  <skin>
    <Site>
      <image source="scaffold_png" left={40} bottom={GROUND - 14} />
      <image id="imgCover" source="cover_down_png" left={60} bottom={GROUND - 10} />
      <group left={60} width={600} height={600} bottom={GROUND}>
        <House id="house" />
        <House id="house1" visible={false} />
      </group>
      <image source="cover_rolled_png" left={60} bottom={GROUND + 664} />
      <image source="ladder_png" left={30} bottom={GROUND - 30} width={100} height={404} />
      <image source="painted_cat_png" width={150} height={123} right={44} bottom={GROUND + 300} />
      <image source="bucket_pink_png" width={100} height={100} right={76} bottom={GROUND - 44} />
      <image source="bucket_mint_png" width={100} height={100} right={8} bottom={GROUND - 60} />
      <image source="paws_png" width={170} height={24} left={216} bottom={GROUND - 50} />
      <RoundBtn id="btnLeft" glyph="back" x={12} bottom={GROUND + 212} />
      <RoundBtn id="btnRight" glyph="next" x={628} bottom={GROUND + 212} />
      <group id="grpDes" left={0} right={0} bottom={0} height={280}>
        <group left={36} bottom={146} width={648} height={124}>
          <image id="imgChart" left={0} top={-4} />
          <label
            id="labDes"
            style="strong"
            textColor={role.text}
            textAlign="center"
            lineSpacing={8}
            left={234}
            width={390}
            verticalCenter={-2}
          />
        </group>
        <Btn id="btnOk" kind="primary" label="换上" width={400} horizontalCenter={0} bottom={36} />
      </group>
      <group id="grpInUse" horizontalCenter={0} bottom={100} width={330} height={96}>
        <image source="stroke_png" {...FULL} />
        <label style="title" textColor={color.white} text="使用中" horizontalCenter={0} verticalCenter={-8} />
      </group>
    </Site>
    <Paint />
    <button id="btnClose" skinName="CloseBtnSkin" right={12} top={12} />
  </skin>,
);

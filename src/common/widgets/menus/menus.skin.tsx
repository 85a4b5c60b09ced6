import { bind, color, role, skin } from '#engine/skin';

/** Tabs with a picture, or a word, over a page. */
skin(
  'MainUIBtnSkin',
  <skin width={150} height={96} states={['up', 'down']}>
    <image source="kit_json.tab_card" left={6} right={6} top={0} bottom={0} only="down" />
    <image id="imgFgx" source="kit_json.line" left={0} width={2} top={24} bottom={24} visible={false} />
    <image id="iconImg" horizontalCenter={0} verticalCenter={0} />
    <label
      id="labDes"
      style="strong"
      bold={false}
      textColor={role.textSoft}
      text={bind('data.label')}
      horizontalCenter={0}
      verticalCenter={-1}
      when={{ down: { textColor: color.blush[600], bold: true } }}
    />
    <image id="eRedImage" source="commom_json.com_red" right={16} top={12} visible={false} />
  </skin>,
);

/** The column stands on the header, and grows upwards. */
skin(
  'ButtonListSkin',
  <skin width={168} height={80}>
    <image source="kit_json.capsule" left={0} right={0} verticalCenter={0} />
    <label id="labText" style="label" bold horizontalCenter={0} verticalCenter={-1} />
    <group id="grpList" left={0} right={0} top={0}>
      <list id="listSubBtn" itemRenderer="ButtonListItemRender" left={0} right={0} layout={{ type: 'vertical' }} />
    </group>
  </skin>,
);

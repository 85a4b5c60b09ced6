import { FULL, size, skin } from '#engine/skin';

skin(
  'PopupFrameSkin',
  <skin>
    <image source="kit_json.tag" {...FULL} />
    <image source="kit_json.tag_ribbon" horizontalCenter={0} top={-62} />
    <group
      id="grpTitle"
      horizontalCenter={0}
      top={66}
      layout={{ type: 'horizontal', gap: 12, verticalAlign: 'middle' }}
      visible={false}
    >
      <image source="kit_json.line_title" />
      <image source="kit_json.sparkle" width={18} height={18} />
      <label id="labTitle" style="heading" />
      <image source="kit_json.sparkle" width={18} height={18} />
      <image source="kit_json.line_title" scaleX={-1} />
    </group>
  </skin>,
);

function WindowSkin({ back }: { back: boolean }) {
  return (
    <skin>
      {/* It goes on behind a notch. */}
      <image source="kit_json.awning" left={0} right={0} top={-size.header} height={size.header} scaleY={-1} />
      <image source="kit_json.awning" left={0} right={0} top={0} height={size.header} />
      {!back && <image source="kit_json.sparkle" left={23} top={34} />}
      <label id="labTitle" style="title" left={back ? 104 : 60} top={26} />
    </skin>
  );
}

skin('WindowFrameSkin', WindowSkin({ back: false }));
skin('WindowBackFrameSkin', WindowSkin({ back: true }));

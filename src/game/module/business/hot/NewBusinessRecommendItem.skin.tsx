import { color, FULL, skin } from '#engine/skin';

/** A stand with what is on it, 144 wide. Windows show it from near, and mark the chosen one. */
function Stand({ near }: { near?: boolean }) {
  const ring = { width: 120, height: 70, horizontalCenter: 0, top: 114 };
  return (
    <skin width={144} height={196} states={['normal', 'add', 'lock']}>
      <image id="imgStand" source="business_view_json.pedestal" {...ring} />
      <image id="imgQuality" source="business_view_json.pedestal_on" {...ring} visible={false} />
      {near && <image id="imgSelect" source="business_view_json.pedestal_on" {...ring} visible={false} />}
      <image id="imgIcon" width={108} height={108} horizontalCenter={0} top={26} only="normal" />
      <image
        id="imgAdd"
        source="business_view_json.place"
        width={64}
        height={64}
        horizontalCenter={0}
        top={54}
        only="add"
      />
      <image id="imgHot" source="business_view_json.hot" width={36} height={36} left={22} top={142} only="normal" />
      <label
        id="labHot"
        style="caption"
        bold
        textColor={color.plum[700]}
        horizontalCenter={16}
        top={146}
        only="normal"
      />
      <group id="grpLock" {...FULL} only="lock">
        <image source="kit_json.lock" horizontalCenter={0} top={near ? 64 : 18} />
        {/* On the floor before the stand, or in two lines above it. */}
        <label
          id="labLock"
          style="caption"
          size={near ? 17 : 20}
          textColor={color.plum[900]}
          textAlign="center"
          horizontalCenter={0}
          top={near ? 186 : 72}
          width={near ? 144 : 104}
        />
      </group>
    </skin>
  );
}

skin('NewBusinessRecommendItemSkin', <Stand />);
skin('NewBusinessRecommendItem2Skin', <Stand near />);

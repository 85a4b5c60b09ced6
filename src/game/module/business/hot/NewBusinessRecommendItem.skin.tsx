import { color, skin } from '#engine/skin';

/** A stand in the show window, 144 px of it. */
skin(
  'NewBusinessRecommendItemSkin',
  <skin width={144} height={196} states={['normal', 'add', 'lock']}>
    <image id="imgStand" source="business_view_json.pedestal" width={120} height={70} horizontalCenter={0} top={114} />
    <image
      id="imgQuality"
      source="business_view_json.pedestal_on"
      width={120}
      height={70}
      horizontalCenter={0}
      top={114}
      visible={false}
    />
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
    <group id="grpHot" right={8} top={16} width={52} height={52} only="normal">
      <image source="business_view_json.hot" width={52} height={52} />
    </group>
    <label id="labHot" style="caption" bold textColor={color.plum[700]} horizontalCenter={0} top={146} only="normal" />
    <group id="grpLock" left={0} right={0} top={0} bottom={0} only="lock">
      <image source="kit_json.lock" horizontalCenter={0} top={18} />
      <label
        id="labLock"
        style="caption"
        textColor={color.plum[900]}
        textAlign="center"
        horizontalCenter={0}
        top={72}
        width={104}
      />
    </group>
  </skin>,
);

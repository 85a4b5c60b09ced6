import { color, FULL, skin } from '#engine/skin';

skin(
  'LoadingBarSkin',
  <skin width={560} height={24}>
    <image source="loading_json.track" {...FULL} />
    <image id="thumb" source="loading_json.fill" x={3} y={3} width={554} height={18} />
  </skin>,
);

skin(
  'LoadingRetrySkin',
  <skin width={220} height={80} states={['up', 'down']}>
    <rect
      left={0}
      right={0}
      top={0}
      bottom={0}
      radius={40}
      fill={color.blush[500]}
      when={{ down: { fill: color.blush[600] } }}
    />
    <label id="labelDisplay" style="button" textColor={color.white} horizontalCenter={0} verticalCenter={0} />
  </skin>,
);

skin(
  'LoadingViewSkin',
  <skin>
    <group id="backdrop">
      <image source="login_bg_jpg" horizontalCenter={0} bottom={0} />
    </group>
    <group id="content">
      <group id="grpScene" horizontalCenter={0} bottom={0} touchEnabled={false} touchChildren={false} />
      <image source="logo_png" horizontalCenter={0} top={96} />
      <group id="grpBar" horizontalCenter={0} bottom={128} width={560} height={24}>
        <progressbar id="bar" skinName="LoadingBarSkin" />
        <image id="imgFeather" source="loading_json.feather" anchorX={30} y={-36} />
        <image id="imgBird" source="loading_json.bird" anchorX={42} y={-66} />
      </group>
      <label id="labProgress" style="label" textColor={color.plum[700]} horizontalCenter={0} bottom={80} />
      <label id="labVersion" style="caption" textColor={color.plum[400]} horizontalCenter={0} bottom={28} />
      <group id="grpRetry" visible={false} horizontalCenter={0} bottom={64} width={600} height={170}>
        <label
          style="label"
          textColor={color.plum[900]}
          text="网络好像不太顺畅，再试一次吧"
          horizontalCenter={0}
          top={0}
        />
        <button id="btnRetry" skinName="LoadingRetrySkin" label="重试" horizontalCenter={0} bottom={0} />
      </group>
    </group>
  </skin>,
);

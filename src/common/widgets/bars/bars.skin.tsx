import { bind, color, FULL, skin } from '#engine/skin';

/** 24 px high. Windows colour the fill with `thumbSoure`; the text stands on it. */
function Bar({ text }: { text: boolean }) {
  return (
    <skin width={240} height={24}>
      <image source={bind('bgSoure')} {...FULL} />
      <image id="thumb" source={bind('thumbSoure')} left={3} right={3} top={3} bottom={3} />
      <label
        id="labelDisplay"
        size={bind('labelSize')}
        textColor={bind('labelColor')}
        stroke={2}
        strokeColor={color.plum[700]}
        horizontalCenter={0}
        verticalCenter={-2}
        visible={text}
      />
    </skin>
  );
}

skin('ProgressBarExSkin', <Bar text={false} />);
skin('ProgressBarTextSkin', <Bar text />);

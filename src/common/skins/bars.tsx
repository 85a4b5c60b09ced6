import type { ElementProps } from '#engine/skin/props';
import type { ProgressBarEx } from '../widgets/bars/ProgressBarEx.ts';
import type { MovieClipSetter } from '../widgets/MovieClipSetter.ts';

type BarProps = ElementProps<ProgressBarEx> & { tone?: 'blush' | 'mint' | 'gold' | 'lilac' };

/** How far something has come. It is 24 high where the skin says nothing. */
export const Bar = ({ tone = 'gold', ...props }: BarProps) => (
  <component
    class="ProgressBarEx"
    skinName="ProgressBarExSkin"
    bgSoure="kit_json.bar_track"
    thumbSoure={`kit_json.bar_${tone}`}
    {...props}
  />
);

/** A frame animation that plays in a part of the window whenever that wants it, and then without end. */
export const Clip = (props: ElementProps<MovieClipSetter>) => (
  <component
    class="MovieClipSetter"
    playCount={-1}
    playOnAdd={false}
    autoRemove={false}
    touchEnabled={false}
    touchChildren={false}
    {...props}
  />
);

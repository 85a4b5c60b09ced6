import type { Slider } from '#engine';

/** Colours the bar up to the slider's value. */
export function fillSlider(slider: Slider): void {
  const fill = slider.part('fill');
  const range = slider.maximum - slider.minimum;
  if (fill) fill.percentWidth = range && (100 * (slider.value - slider.minimum)) / range;
}

import { Label, textSettings } from '#engine';
import { StringUtils } from './StringUtils.ts';

let label: Label | undefined;

/** The one label that measures all texts. It keeps what the last measurement set, its width included. */
export function getSizeLabel(): Label {
  label ??= new Label();
  return label;
}

/** Width and height of a text as it would be laid out. Without a width it wraps as the last measured text did. */
export function getTextSize(
  text: string,
  fontFamily: string,
  size: number,
  width?: number,
  lineSpacing = 5,
): [width: number, height: number] {
  const lab = prepare(fontFamily, size, width, lineSpacing);
  lab.text = text;
  return [lab.textWidth, lab.textHeight];
}

export function getTextSizeByUI(text: string, like: Label, width?: number): [width: number, height: number] {
  return getTextSize(text, like.fontFamily, like.size, width);
}

export function getHtmlTextSize(
  markup: string,
  size: number,
  width?: number,
  lineSpacing = 0,
  fontFamily = textSettings.defaultFont,
): [width: number, height: number] {
  const lab = prepare(fontFamily, size, width, lineSpacing);
  lab.textFlow = StringUtils.parseHtmlText(markup);
  const { textWidth, textHeight } = lab;
  lab.text = '';
  return [textWidth, textHeight];
}

function prepare(fontFamily: string, size: number, width: number | undefined, lineSpacing: number): Label {
  const lab = getSizeLabel();
  lab.fontFamily = fontFamily;
  lab.size = size;
  if (width) lab.width = width;
  lab.lineSpacing = lineSpacing;
  return lab;
}

export function createTextFieldByLabel(like: Label): Label {
  const { x, y, width, height, size, textColor, textAlign, verticalAlign, fontFamily } = like;
  return Object.assign(new Label(), { x, y, width, height, size, textColor, textAlign, verticalAlign, fontFamily });
}

export function addLableStrokeColor(lab: Label, color: number, width: number): void {
  lab.strokeColor = color;
  lab.stroke = width;
}

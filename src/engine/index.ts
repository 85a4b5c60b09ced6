export { BasicLayout, type Layout } from './display/BasicLayout.ts';
export { type Color, toRgb } from './display/color.ts';
export { type ColorMatrix, Dirty, DisplayObject } from './display/DisplayObject.ts';
export { fromDataUrl, toDataUrl } from './display/dataUrl.ts';
export { Emitter, EngineEvent, type Handler } from './display/Emitter.ts';
export { Ev, StageTouch, StageWheel } from './display/events.ts';
export { Group } from './display/Group.ts';
export { Matrix, type Rect } from './display/Matrix.ts';
export { capture, RenderTexture } from './display/RenderTexture.ts';
export { Box, type Part, type Radius, Shape, type Style } from './display/Shape.ts';
export { Sprite } from './display/Sprite.ts';
export { Stage, takerOf } from './display/Stage.ts';
export { ImageSource, type Picture, Texture } from './display/Texture.ts';
export { HorizontalLayout, VerticalLayout } from './layout/LineLayout.ts';
export type { HorizontalAlign, VerticalAlign } from './layout/spacing.ts';
export { TileLayout } from './layout/TileLayout.ts';
export { Collection, type ItemSource, type ItemsChange, ItemsEvent } from './list/Collection.ts';
export { DataGroup, type Row, type RowClass, type RowName } from './list/DataGroup.ts';
export { ItemRender } from './list/ItemRender.ts';
export { ItemTap, List } from './list/List.ts';
export { Scroller, type ScrollPolicy } from './list/Scroller.ts';
export { countObjects, frame, type Painter, pass, setPainter, stage } from './main.ts';
export { type HttpAnswer, httpBytes, httpLoad } from './net/HttpClient.ts';
export { intervalsFollowClock, startInterval, stopInterval } from './net/Interval.ts';
export { type SocketEvents, WebSocketClient } from './net/WebSocketClient.ts';
export {
  type Classes,
  classByName,
  type Elements,
  type Layouts,
  type Parts,
  registerElement,
  registerLayout,
  type SkinParts,
  setClassFinder,
} from './skin/elements.ts';
export { exportTheme, hasSkin, loadTheme, type Theme } from './skin/theme.ts';
export { fontsChanged, textSettings } from './text/fonts.ts';
export { Label, type TextRun, type TextStyle } from './text/Label.ts';
export { characters } from './text/layoutText.ts';
export { CanvasMeter, setTextMeter, type TextMeter } from './text/TextMeter.ts';
export { Clock, clock } from './time/Clock.ts';
export { Ease, type EaseFunction } from './tween/Ease.ts';
export { Tween, type TweenOptions, type TweenProps } from './tween/Tween.ts';
export { Button, ToggleButton } from './ui/Button.ts';
export { Component } from './ui/Component.ts';
export { type AssetAdapter, Image, setAssetAdapter } from './ui/Image.ts';
export { PageKeyboard } from './ui/PageKeyboard.ts';
export { Press } from './ui/Press.ts';
export { ProgressBar } from './ui/ProgressBar.ts';
export { Slider } from './ui/Slider.ts';
export { Stepper } from './ui/Stepper.ts';
export { TabBar } from './ui/TabBar.ts';
export { type Keyboard, setKeyboard, TextInput } from './ui/TextInput.ts';
export { ViewStack } from './ui/ViewStack.ts';

import './ui/elements.ts';

export { BasicLayout, type Layout } from './display/BasicLayout.ts';
export { type ColorMatrix, Dirty, DisplayObject } from './display/DisplayObject.ts';
export { Emitter, EngineEvent, type Handler } from './display/Emitter.ts';
export { Ev, StageTouch } from './display/events.ts';
export { Group } from './display/Group.ts';
export { Matrix, type Rect } from './display/Matrix.ts';
export { Stage } from './display/Stage.ts';
export { countObjects, frame, type Painter, pass, setPainter, stage } from './main.ts';
export { Clock, clock } from './time/Clock.ts';

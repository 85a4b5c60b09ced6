import { Component } from '#engine';
import { registerClasses } from './classes.ts';

/** The standard frame of a popup: with it a window pops up, and its title is `labTitle` of the frame's skin. */
export class GroupBg extends Component {}

/** The standard frame of a window that fills the screen. */
export class GroupBg1 extends GroupBg {}

registerClasses({ GroupBg, GroupBg1 });

import { Group } from '../display/Group.ts';
import { Box } from '../display/Shape.ts';
import { registerElement } from '../skin/elements.ts';
import { Label } from '../text/Label.ts';
import { Component } from './Component.ts';

// The elements whose classes know nothing of skins.
declare module '../skin/elements.ts' {
  interface Elements {
    group: Group;
    component: Component;
    label: Label;
    rect: Box;
  }
}
registerElement('group', Group);
registerElement('component', Component);
registerElement('label', Label);
registerElement('rect', Box);

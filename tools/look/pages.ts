import { Component, type DisplayObject } from '#engine';
import { skin } from '#engine/skin';
import type { ElementData } from '#engine/skin/data';

/**
 * What a file `*.look.tsx` exports by default: little scenes by name, as a skin or as a function. They stand in the left
 * upper corner of a page of the game, and the picture is as high as they are.
 */
export type Pages = Record<string, ElementData | (() => DisplayObject)>;

/** A scene whose parts get their data, or are set going, once they are there. */
export function scene(root: ElementData, prepare: (parts: never) => void): () => DisplayObject {
  return () => {
    const component = wear(root);
    prepare(component as never);
    return component;
  };
}

export function wear(root: ElementData): Component {
  skin('LookSkin', root);
  return Object.assign(new Component(), { skinName: 'LookSkin' });
}

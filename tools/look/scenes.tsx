import { LayerManager } from '#common/LayerManager';
import { App } from '#core/App';
import { Component, type DisplayObject, type Group } from '#engine';
import { type Children, role, skin } from '#engine/skin';
import type { ElementData } from '#engine/skin/data';

/**
 * What a file `*.look.tsx` exports by default: little scenes by name, as a skin or as a function. They stand in the left
 * upper corner of a page of the game, and the picture is as high as they are.
 */
export type Scenes = Record<string, ElementData | ((...args: never[]) => DisplayObject)>;

/** The demo world's tables and texts. They come as data: what makes them may need more than a browser has. */
export const world = { tables: {} as Record<string, object>, texts: {} as Record<string, string> };

/** A scene whose parts get their data, or are set going, once they are there. */
export function scene<Parts extends object>(root: ElementData, prepare: (parts: Parts) => void): () => DisplayObject {
  return () => {
    const component = wear(root);
    prepare(component as unknown as Parts);
    return component;
  };
}

/** Windows on their layers. What is gone, or at rest, when the picture is taken begins so many milliseconds before that. */
export function before(ms: number, begin: () => void): () => DisplayObject {
  return () => {
    const ui = showLayers();
    App.TimerMgr.doTimer(2000 - ms, 1, begin, ui);
    return ui;
  };
}

/** Puts all layers on the screen, over nothing. */
export function showLayers(): Group {
  const ui = App.StageUtils.getUIStage();
  for (const layer of Object.values(LayerManager)) if (typeof layer === 'object') ui.addChild(layer);
  ui.setChildIndex(LayerManager.UI_BEHIND_POPUP, ui.children.indexOf(LayerManager.UI_POPUP));
  return ui;
}

export function wear(root: ElementData): Component {
  skin('LookSkin', root);
  return Object.assign(new Component(), { skinName: 'LookSkin' });
}

/** Samples below each other. */
export function Samples({ children }: { children: Children }) {
  return (
    <skin width={720}>
      <group left={24} right={24} top={24} layout={{ type: 'vertical', gap: 24, paddingBottom: 32 }}>
        {children}
      </group>
    </skin>
  );
}

/** Some that belong together, side by side under their name. */
export function Sample({ name, children, gap = 20 }: { name: string; children: Children; gap?: number }) {
  return (
    <group layout={{ type: 'vertical', gap: 10 }}>
      <label style="caption" textColor={role.textSoft} text={name} />
      <group layout={{ type: 'horizontal', gap, verticalAlign: 'middle' }}>{children}</group>
    </group>
  );
}

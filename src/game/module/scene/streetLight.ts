import { type DisplayObject, Group, Image } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { GameSceneLight, type GameSceneState } from './GameSceneLight.ts';

/** Its pictures lie in a folder for each light. */
const IN_LIGHT = /^(assets\/ui\/scene\/(?:sceneObj\/)?)[12]\//;

/** Shows the whole street in this light at once. Its houses follow when they are drawn again. */
export function showStreetIn(light: GameSceneState, street: DisplayObject): void {
  GameSceneLight.currGameSceneState = light;
  const visit = (part: DisplayObject) => {
    if (part instanceof Image && typeof part.source === 'string') {
      const url = resources.getItem(part.source)?.url ?? part.source;
      if (IN_LIGHT.test(url)) part.source = url.replace(IN_LIGHT, `$1${light}/`);
    } else if (part instanceof Group) for (const child of part.children) visit(child);
  };
  visit(street);
}

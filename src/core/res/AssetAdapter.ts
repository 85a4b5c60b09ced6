import { type AssetAdapter as Adapter, type DisplayObject, Group, Image, stage } from '#engine';
import { type LoadCallback, ResourceEvent, resources } from '#engine/assets/ResourceLoader';
import { onWake } from '#engine/net/wake';

/** The network or the server may be away for a while, without a word when they are back. */
const PAUSE = 10_000;

/** Finds the pictures that skins and windows name: resources, sprites of sheets, or addresses of pictures. */
export class AssetAdapter implements Adapter {
  constructor() {
    onWake(() => nameAgain(stage));
    let isWaiting = false;
    const askLater = () => {
      if (isWaiting) return;
      isWaiting = true;
      setTimeout(() => {
        isWaiting = false;
        nameAgain(stage);
      }, PAUSE);
    };
    resources.on(ResourceEvent.UNANSWERED, askLater);
  }

  getAsset(source: string, callback: LoadCallback, receiver: unknown): void {
    resources.load(source, callback, receiver, 'image');
  }
}

/** Named anew, an image asks again for a picture that could not be had: so what stays on the screen gets it behind a tunnel. */
function nameAgain(object: DisplayObject): void {
  if (object instanceof Image) Object.assign(object, { source: object.source });
  if (object instanceof Group) for (const child of [...object.children]) nameAgain(child);
}

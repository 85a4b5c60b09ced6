import type { AssetAdapter as Adapter } from '#engine';
import { type LoadCallback, resources } from '#engine/assets/ResourceLoader';

/** Finds the pictures that skins and windows name: resources, sprites of sheets, or addresses of pictures. */
export class AssetAdapter implements Adapter {
  getAsset(source: string, callback: LoadCallback, receiver: unknown): void {
    resources.load(source, callback, receiver, 'image');
  }
}

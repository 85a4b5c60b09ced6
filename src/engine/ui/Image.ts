import { Ev } from '../display/events.ts';
import { Sprite } from '../display/Sprite.ts';
import { Texture } from '../display/Texture.ts';
import { registerElement } from '../skin/elements.ts';

/** Finds what a skin or a window calls by name: "sheet_json.sprite", a resource, or the address of a picture. */
export interface AssetAdapter {
  /** Calls back at once when the content is loaded, else when it arrives; without content when it never will. */
  getAsset(source: string, callback: (content: unknown, source: string) => void, receiver: unknown): void;
}

let adapter: AssetAdapter | null = null;

export function setAssetAdapter(value: AssetAdapter | null): void {
  adapter = value;
}

/**
 * A picture by name. It is loaded once the image is on the stage, and the former picture shows until then; an empty
 * source shows nothing at once. `Ev.COMPLETE` tells that a named picture has arrived.
 */
export class Image extends Sprite {
  private _source: string | Texture | null = null;
  /** The source that the present texture belongs to. */
  private shown: string | Texture | null = null;

  constructor(source: string | Texture | null = null) {
    super();
    this.source = source;
  }

  get source(): string | Texture | null {
    return this._source;
  }
  set source(value: string | Texture | null) {
    if (this._source === value && !this.isLost) return;
    this._source = value;
    if (typeof value !== 'string' || value === '') this.show(value || null);
    else if (this.stage) this.load(value);
  }

  /** Its picture has been asked for, and is on its way. */
  get isComing(): boolean {
    return adapter !== null && this.stage !== null && this.shown !== this._source;
  }

  /** Fetches its picture before it is on the stage. Calls back when that is there, or never will be. */
  prepare(done: () => void): void {
    if (adapter && typeof this._source === 'string' && this._source) adapter.getAsset(this._source, done, null);
    else done();
  }

  override get texture(): Texture | null {
    return super.texture;
  }
  override set texture(value: Texture | null) {
    this.source = value;
  }

  protected override onAdded(): void {
    const isCurrent = this.shown === this._source && !this.isLost;
    if (!isCurrent && typeof this._source === 'string') this.load(this._source);
  }

  /** It has no picture to its name: the load has failed, or nobody showed it and it was released meanwhile. */
  private get isLost(): boolean {
    return Boolean(this._source) && this.shown === this._source && this.texture?.source.released !== false;
  }

  private load(source: string): void {
    this.shown = null;
    adapter?.getAsset(source, this.arrived, this);
  }

  private arrived(content: unknown, source: string): void {
    // A reused row shows something else by now.
    if (source !== this._source) return;
    this.show(content instanceof Texture ? content : null);
    if (this.texture) this.emit(Ev.COMPLETE);
  }

  private show(texture: Texture | null): void {
    super.texture = texture;
    this.shown = this._source;
  }
}

declare module '../skin/elements.ts' {
  interface Elements {
    image: Image;
  }
}
registerElement('image', Image);

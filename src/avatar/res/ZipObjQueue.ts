import { SingtonClass } from '#core/SingtonClass';
import { clock, Texture } from '#engine';
import { decodePicture } from '#engine/assets/picture';
import type { ZipReader } from '#engine/assets/ZipReader';
import { AverageUtils } from '../AverageUtils.ts';
import type { ZipObjectWaiter } from './ZipObjectWaiter.ts';

/** Milliseconds of a frame from which on unpacking makes room, and how many frames in a row it does. */
const SLOW_FRAME = 45;
const MOST_SKIPPED = 4;

/** Unpacks archives one after the other, an entry a frame, so that no frame waits for them. */
export class ZipObjQueue extends SingtonClass {
  private readonly list: ZipObjectWaiter[] = [];
  private _curObj: ZipObjectWaiter | null = null;
  /** An entry is being unpacked. */
  private bUnZipping = false;
  private timeOutNum = 0;
  /** When an entry was unpacked last. */
  doneAt = 0;
  private readonly averageUtils = new AverageUtils(50);

  addTask(archive: ZipObjectWaiter): void {
    this.list.push(archive);
    this.start();
  }

  start(): void {
    if (!this._curObj) {
      this._curObj = this.list.shift() ?? null;
      this.averageUtils.clear();
    }
    if (this._curObj) clock.onTick(this.onEnterFrame, this);
    else this.stop();
  }

  stop(): void {
    clock.offTick(this.onEnterFrame, this);
  }

  onEnterFrame(elapsed: number): void {
    this.averageUtils.push(elapsed);
    if (this.averageUtils.getValue() > SLOW_FRAME && this.timeOutNum < MOST_SKIPPED) {
      this.timeOutNum++;
      return;
    }
    this.averageUtils.clear();
    this.timeOutNum = 0;
    if (!this._curObj) return this.stop();
    if (this._curObj.bDone) {
      this._curObj = null;
      this.start();
    } else if (!this.bUnZipping) {
      const next = this._curObj.getOnceFile();
      if (!next) return;
      this.bUnZipping = true;
      this.unzip(next.fileName, next.file, this._curObj, () => {
        this.bUnZipping = false;
      });
    }
  }

  /** Past the queue, all entries at once. */
  unpack(archive: ZipObjectWaiter): void {
    for (let next = archive.getOnceFile(); next; next = archive.getOnceFile()) {
      this.unzip(next.fileName, next.file, archive);
    }
  }

  /** An entry that cannot be read ends its archive, and the queue goes on. */
  unzip(fileName: string, file: ZipReader, archive: ZipObjectWaiter, done: () => void = () => {}): void {
    read(fileName, file).then(
      value => {
        done();
        this.doneAt = clock.now;
        archive.setCompleted(fileName, value);
      },
      error => {
        done();
        console.error(`${archive._url} ${fileName}: ${error}`);
        archive.fail();
      },
    );
  }
}

async function read(fileName: string, file: ZipReader): Promise<unknown> {
  if (fileName.includes('_tex.png')) return new Texture(await decodePicture(await file.read(fileName)));
  return JSON.parse(await file.readText(fileName));
}

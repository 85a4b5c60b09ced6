import { SingtonClass } from '#core/SingtonClass';
import type { Bytes } from '#engine/assets/files';
import { ZipReader } from '#engine/assets/ZipReader';
import { SCRAMBLE } from '#engine/skeleton/partArchive';
import { DragonRes } from './DragonRes.ts';
import { type UnzipFile, ZipObjectWaiter } from './ZipObjectWaiter.ts';
import { ZipObjQueue } from './ZipObjQueue.ts';

interface Caller {
  cb: () => void;
  cbObj: unknown;
  onError: (() => void) | null;
}

/** What an archive holds for each skeleton. */
const SKELETON_FILE = /_(ske\.json|tex\.json|tex\.png)$/;

/** Opens the archives of avatar parts and puts their files into `DragonRes`. */
export class DragonSrcDecoder extends SingtonClass {
  /** Who waits for an archive, by its URL. */
  private readonly eventDis = new Map<string, Caller[]>();

  /** The archive that holds a skeleton: several of one garment share it. */
  getDragonFileName(skeletonName: string): string {
    return skeletonName.split('_gd_')[0]!;
  }

  /** Calls back when the archive's files are in `DragonRes`, or `onError` when it cannot be read. */
  decode(
    bytes: Bytes,
    url: string,
    cb: () => void,
    cbObj: unknown,
    onError: (() => void) | null = null,
    atOnce = false,
  ): void {
    this.eventDis.set(url, [...(this.eventDis.get(url) ?? []), { cb, cbObj, onError }]);
    const archive = new ZipObjectWaiter(url, this.unzipCompleted, this);
    try {
      const zip = new ZipReader(this.bufferDecrypt(bytes));
      const names = zip.names.filter(name => SKELETON_FILE.test(name));
      if (!names.length) throw new Error('holds no skeleton');
      for (const name of names) archive.setZipFiles(name, zip);
    } catch (error) {
      console.error(`${url}: ${error}`);
      return archive.fail();
    }
    if (atOnce) ZipObjQueue.getInstance().unpack(archive);
    else ZipObjQueue.getInstance().addTask(archive);
  }

  /** The ZIP file in an archive, readable again. The archive itself stays as it is. */
  bufferDecrypt(bytes: Bytes): Bytes {
    const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
    const tableEnd = 2 + view.getUint16(0, true);
    const payload = bytes.slice(tableEnd);
    const ranges = new Map<number, number>();
    for (let at = 2; at + 8 <= tableEnd; at += 8) ranges.set(view.getUint32(at, true), view.getUint32(at + 4, true));
    for (const [start, length] of ranges) {
      const end = Math.min(start + length, payload.length);
      for (let i = start; i < end; i++) payload[i]! ^= SCRAMBLE;
    }
    return payload;
  }

  unzipCompleted(url: string, files: readonly UnzipFile[] | null): void {
    for (const [name, value] of files ?? []) DragonRes.setRes(name.replace('.', '_'), value);
    const callers = this.eventDis.get(url) ?? [];
    this.eventDis.delete(url);
    for (const { cb, cbObj, onError } of callers) (files ? cb : onError)?.call(cbObj);
  }
}

import type { ZipReader } from '#engine/assets/ZipReader';

/** An entry's name in the archive, and what became of it. */
export type UnzipFile = readonly [name: string, value: unknown];

interface ZipFile {
  fileName: string;
  file: ZipReader;
}

/** An opened archive on its way through the queue. */
export class ZipObjectWaiter {
  /** Those not begun yet. */
  private readonly zipFiles: ZipFile[] = [];
  /** Those not finished yet. */
  private readonly fileNames = new Set<string>();
  private readonly unzipFiles: UnzipFile[] = [];
  private bCompleted = false;

  constructor(
    readonly _url: string,
    /** Told once, with null for an archive that cannot be read. */
    private readonly cb: (url: string, files: readonly UnzipFile[] | null) => void,
    private readonly cbObj: unknown,
  ) {}

  get bDone(): boolean {
    return this.bCompleted;
  }

  setZipFiles(fileName: string, file: ZipReader): void {
    this.zipFiles.push({ fileName, file });
    this.fileNames.add(fileName);
  }

  getOnceFile(): ZipFile | null {
    return this.zipFiles.shift() ?? null;
  }

  setCompleted(fileName: string, value: unknown): void {
    this.fileNames.delete(fileName);
    this.unzipFiles.push([fileName, value]);
    if (!this.fileNames.size) this.finish(this.unzipFiles);
  }

  fail(): void {
    this.finish(null);
  }

  private finish(files: readonly UnzipFile[] | null): void {
    if (this.bCompleted) return;
    this.bCompleted = true;
    this.cb.call(this.cbObj, this._url, files);
  }
}

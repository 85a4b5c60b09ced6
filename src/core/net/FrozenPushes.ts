/** The pushes that wait until their kind is released again. */
export class FrozenPushes {
  private readonly held = new Map<number, { datas: object[]; keepLast: boolean }>();

  /** With `keepLast` only the newest push is kept. A kind that is frozen already stays as it is. */
  freeze(id: number, keepLast: boolean): void {
    if (!this.held.has(id)) this.held.set(id, { datas: [], keepLast });
  }

  /** Gives what was held, oldest first. */
  release(id: number): object[] {
    const datas = this.held.get(id)?.datas ?? [];
    this.held.delete(id);
    return datas;
  }

  /** False when this kind isn't frozen. */
  hold(id: number, push: object): boolean {
    const record = this.held.get(id);
    if (!record) return false;
    if (record.keepLast) record.datas.length = 0;
    record.datas.push(push);
    return true;
  }
}

/** The mean of the latest samples. */
export class AverageUtils {
  private readonly samples: number[] = [];
  /**
   * Running total of `samples`, which spares `getValue` a loop.
   */
  private sum = 0;

  constructor(private readonly size = 50) {}

  push(value: number): void {
    this.samples.push(value);
    this.sum += value;
    // With size 2, pushing 1, 2, 6 drops the 1 and leaves 8.
    if (this.samples.length > this.size) this.sum -= this.samples.shift()!;
  }

  getValue(): number {
    return this.samples.length ? this.sum / this.samples.length : 0;
  }

  clear(): void {
    this.samples.length = 0;
    this.sum = 0;
  }
}

/** x' = a x + c y + tx, y' = b x + d y + ty */
export class Matrix {
  constructor(
    public a = 1,
    public b = 0,
    public c = 0,
    public d = 1,
    public tx = 0,
    public ty = 0,
  ) {}

  set(a: number, b: number, c: number, d: number, tx: number, ty: number): this {
    this.a = a;
    this.b = b;
    this.c = c;
    this.d = d;
    this.tx = tx;
    this.ty = ty;
    return this;
  }

  /** Moves what the matrix is applied to. */
  translate(x: number, y: number): this {
    this.tx += this.a * x + this.c * y;
    this.ty += this.b * x + this.d * y;
    return this;
  }

  /** Becomes "first `inner`, then `outer`". Either may be this matrix. */
  setProduct(outer: Matrix, inner: Matrix): this {
    return this.set(
      outer.a * inner.a + outer.c * inner.b,
      outer.b * inner.a + outer.d * inner.b,
      outer.a * inner.c + outer.c * inner.d,
      outer.b * inner.c + outer.d * inner.d,
      outer.a * inner.tx + outer.c * inner.ty + outer.tx,
      outer.b * inner.tx + outer.d * inner.ty + outer.ty,
    );
  }

  apply(x: number, y: number): { x: number; y: number } {
    return { x: this.a * x + this.c * y + this.tx, y: this.b * x + this.d * y + this.ty };
  }

  /** The point that `apply` brings to (x, y); nothing can be brought there by a matrix without area. */
  unapply(x: number, y: number): { x: number; y: number } {
    const area = this.a * this.d - this.b * this.c;
    if (area === 0) return { x: Number.NaN, y: Number.NaN };
    const dx = x - this.tx;
    const dy = y - this.ty;
    return { x: (this.d * dx - this.c * dy) / area, y: (this.a * dy - this.b * dx) / area };
  }
}

export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

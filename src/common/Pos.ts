/** A place, for windows that put their panels somewhere by themselves. */
export class Pos {
  constructor(
    public x: number,
    public y: number,
  ) {}
}

export class Size {
  constructor(
    public width: number,
    public height: number,
  ) {}
}

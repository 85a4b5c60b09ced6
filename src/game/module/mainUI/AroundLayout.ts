import type { DisplayObject, Group, Layout } from '#engine';

/** Shares the children out to both sides of a middle that stays free, evenly spaced. */
export class AroundLayout implements Layout {
  constructor(private readonly middle: number) {}

  measure(group: Group): { width: number; height: number } {
    const height = Math.max(0, ...group.inOrder.map(child => child.preferredHeight));
    return { width: this.middle, height };
  }

  arrange(group: Group, width: number, height: number): void {
    const children = group.inOrder.filter(child => child.includeInLayout);
    const half = Math.ceil(children.length / 2);
    const side = (width - this.middle) / 2;
    place(children.slice(0, half), 0, side);
    place(children.slice(half), side + this.middle, side);
    group.contentWidth = width;
    group.contentHeight = height;
  }
}

function place(children: readonly DisplayObject[], from: number, width: number): void {
  const step = width / children.length;
  children.forEach((child, i) => {
    child.setLayoutPosition(Math.round(from + step * (i + 0.5) - child.width / 2), 0);
  });
}

export function jsx(type: string, props: object): object {
  return { type, ...props };
}
export const jsxs = jsx;
export const jsxDEV = jsx;
export declare namespace JSX {
  interface IntrinsicElements {
    group: { id?: string; children?: unknown };
  }
  type Element = object;
  interface ElementChildrenAttribute {
    children: unknown;
  }
}

/** For what is as large as the group that it stands in: `<rect fill={color.scrim} {...FULL} />`. */
export const FULL = { left: 0, right: 0, top: 0, bottom: 0 };

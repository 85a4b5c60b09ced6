/** The people who sit down in the shops, or write to her. */
export const GUEST = { 林知夏: 1, 沈桂香: 2, 周以宁: 3 } as const;

/** What they leave behind. */
export const LEFT = {
  素描本: 1,
  小银剪: 2,
  格纹围巾: 3,
  停走的表: 4,
  胶片相机: 5,
  忘带的伞: 6,
  红色发带: 7,
  帆布袋: 8,
} as const;

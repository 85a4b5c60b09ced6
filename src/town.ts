// What the windows of several features share, and nothing before the town needs. These register themselves.
import.meta.glob(
  [
    './common/{advert,bag,battle,buy,dialogue,dressUp,rewards,widgets}/**/*.ts',
    '!./common/**/*.{test,bench}.ts',
    '!./common/**/testing/*',
  ],
  { eager: true },
);

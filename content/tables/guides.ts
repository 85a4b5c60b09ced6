import type { Tables } from '#config/ConfigUtil';

/** There are no tutorials yet. */
export default {
  NewGuideConf: {},
  NewGuideInfoConf: {},
} satisfies Partial<Tables>;

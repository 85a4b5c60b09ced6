import type { Tables } from '#config/ConfigUtil';

export default {
  PassConf: {
    1: { startTime: '2026-03-01 05:00:00', endTime: '2030-12-31 05:00:00' },
  },
} satisfies Partial<Tables>;

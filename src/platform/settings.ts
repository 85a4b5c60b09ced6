/**
 * What differs from operator to operator: settings of the build, `VITE_PHP_URL=https://... npm run build`. In the local
 * test mode the servers of `npm start` stand in for the operator's.
 */
const build: Record<string, string | undefined> = import.meta.env ?? {};

export const settings = {
  phpUrl: build.VITE_PHP_URL ?? '',
  loadurl: build.VITE_REPORT_URL ?? '',
  headTextureSevPath: build.VITE_HEAD_URL ?? 'https://localhost/tvlq_head_img/',
  /** So many taps on the ornament of the settings, then one on their title, open the console; 0 for players. */
  consoleTaps: Number(build.VITE_CONSOLE_TAPS) || 0,
  /** The order in which the five hidden places of the login screen switch the GM mode on, "31524". None: they don't. */
  gmTaps: build.VITE_GM_TAPS ?? '',
  /** Whose card testers see: else the server's first player. */
  testActor: Number(build.VITE_TEST_ACTOR) || 10_001,
  /** Stands in a role report of the local test mode, which the shell never gets. */
  reportSignature: '000abcdefghijklmnopqrstuvwxyz',
  local: {
    /** For pages that name an account but have no token for it. */
    pwd: build.VITE_TEST_PASSWORD ?? '',
    phpUrl: 'http://127.0.0.1:8700/',
    loadurl: 'http://127.0.0.1:8001/report?appv=1.0',
    kamaUrl: 'http://127.0.0.1:8700/k2pilot/cdk/exchange',
  },
};

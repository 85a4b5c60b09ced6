/**
 * What differs from operator to operator: settings of the build, `VITE_PHP_URL=https://... npm run build`. In the local
 * test mode the servers of `npm start` stand in for the operator's.
 */
const build: Record<string, string | undefined> = import.meta.env ?? {};

export const settings = {
  phpUrl: build.VITE_PHP_URL ?? '',
  loadurl: build.VITE_REPORT_URL ?? '',
  headTextureSevPath: build.VITE_HEAD_URL ?? 'https://localhost/tvlq_head_img/',
  /** Stands in a role report of the local test mode, which the shell never gets. */
  reportSignature: '000abcdefghijklmnopqrstuvwxyz',
  local: {
    phpUrl: 'http://127.0.0.1:8700/',
    loadurl: 'http://127.0.0.1:8001/report?appv=1.0',
    kamaUrl: 'http://127.0.0.1:8700/k2pilot/cdk/exchange',
  },
};

import { createHmac, timingSafeEqual } from 'node:crypto';

/** What the web back end hands out at login and the game socket asks for. */
export function tokenFor(account: string, secret: string): string {
  return createHmac('sha256', secret).update(account).digest('hex').slice(0, 32);
}

export function isTokenOf(account: string, token: string, secret: string): boolean {
  const expected = Buffer.from(tokenFor(account, secret));
  const given = Buffer.from(token);
  return expected.length === given.length && timingSafeEqual(expected, given);
}

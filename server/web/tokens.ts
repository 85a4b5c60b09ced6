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

/** Under this signature the web back end takes a picture of the player in these clothes. */
export function headJobSign(actorId: number, clothesIds: readonly number[], secret: string): string {
  return tokenFor(`head ${actorId} ${clothesIds}`, secret);
}

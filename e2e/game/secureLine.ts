import { generateKeyPairSync, sign } from 'node:crypto';
import { type AddressInfo, connect } from 'node:net';
import { createServer } from 'node:tls';

/** A secure line to a local port, as operators have one before their game servers. Browsers must be told to trust it. */
export async function secureLine(port: number): Promise<{ port: number; close(): void }> {
  const server = createServer(certificate(), page => {
    const game = connect(port, '127.0.0.1');
    for (const end of [page, game]) end.on('error', () => [page, game].map(one => one.destroy()));
    page.pipe(game).pipe(page);
  });
  await new Promise<void>(ready => server.listen(0, '127.0.0.1', ready));
  return { port: (server.address() as AddressInfo).port, close: () => void server.close() };
}

/** Signed by itself, for nobody in particular, and made anew each time. */
function certificate(): { key: string; cert: string } {
  const { privateKey, publicKey } = generateKeyPairSync('ec', { namedCurve: 'P-256' });
  const algorithm = part(0x30, Buffer.from('06082a8648ce3d040302', 'hex'));
  const name = part(0x30);
  const years = part(0x30, ...['200101000000Z', '491231235959Z'].map(date => part(0x17, Buffer.from(date))));
  const key = publicKey.export({ type: 'spki', format: 'der' });
  const content = part(0x30, part(0x02, Buffer.of(1)), algorithm, name, years, name, key);
  const signature = part(0x03, Buffer.of(0), sign('sha256', content, privateKey));
  const whole = part(0x30, content, algorithm, signature).toString('base64');
  return {
    key: privateKey.export({ type: 'pkcs8', format: 'pem' }) as string,
    cert: `-----BEGIN CERTIFICATE-----\n${whole.replace(/.{64}/g, '$&\n')}\n-----END CERTIFICATE-----\n`,
  };
}

/** A part of a certificate: its kind, its length, its content. */
function part(kind: number, ...contents: Buffer[]): Buffer {
  const content = Buffer.concat(contents);
  const { length } = content;
  const size = length < 128 ? [length] : length < 256 ? [0x81, length] : [0x82, length >> 8, length & 255];
  return Buffer.concat([Buffer.of(kind, ...size), content]);
}

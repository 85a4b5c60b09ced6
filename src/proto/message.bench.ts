import type { Figure } from '#tools/bench';
import { SMailList } from './gen/mail.ts';

/**
 * What a push of 200 rows takes to decode and to encode, as a ratio to JSON on the same data. Each time is the best of
 * many runs, so that a busy machine changes little.
 */
export async function figures(): Promise<Figure[]> {
  const list = Array.from({ length: 200 }, (_, i) => ({
    mailId: 2n ** 40n + BigInt(i),
    mailType: 1,
    status: i % 2,
    receiveTime: 500_000_000 + i,
    expiredTime: 500_600_000 + i,
    title: `每日奖励 ${i}`,
    content: '亲爱的店长，请收下今天的礼物。',
    attStatus: 1,
    attachmentList: [
      { type: 1, id: 1, count: 50 },
      { type: 6, id: 1203, count: 1 },
    ],
  }));
  const push = { list, isClear: true };
  const plain = { ...push, list: list.map(mail => ({ ...mail, mailId: Number(mail.mailId) })) };
  const bytes = SMailList.encode(push);
  const json = JSON.stringify(plain);
  const decode = best(() => SMailList.decode(bytes)) / best(() => JSON.parse(json));
  const encode = best(() => SMailList.encode(push)) / best(() => JSON.stringify(plain));
  return [
    { name: 'decoding a push of 200 rows, times JSON.parse', value: decode, most: 3 },
    { name: 'encoding it, times JSON.stringify', value: encode, most: 3 },
  ];
}

function best(run: () => unknown): number {
  let least = Number.POSITIVE_INFINITY;
  for (let i = 0; i < 500; i++) {
    const began = performance.now();
    run();
    least = Math.min(least, performance.now() - began);
  }
  return least;
}

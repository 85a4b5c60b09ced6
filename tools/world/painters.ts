import { type ChildProcess, fork } from 'node:child_process';
import { cpus } from 'node:os';
import { fileURLToPath } from 'node:url';
import type { ResvgRenderOptions } from '@resvg/resvg-js';

/** A document to draw, and the pixels that come back, their colours multiplied by their alpha. */
export interface Order {
  svg: string;
  font: ResvgRenderOptions['font'];
}

interface Job {
  order: Order;
  resolve(pixels: Uint8Array): void;
  reject(error: Error): void;
}

const waiting: Job[] = [];
const idle: ChildProcess[] = [];
let count = 0;

/**
 * Has a picture drawn by one of a few processes, a core each. The renderer ends its whole process when it meets a
 * picture that it cannot draw; so only that picture fails.
 */
export function paint(order: Order): Promise<Uint8Array> {
  return new Promise((resolve, reject) => {
    waiting.push({ order, resolve, reject });
    const painter = idle.pop() ?? (count < cpus().length ? hire() : undefined);
    if (painter) next(painter);
  });
}

function hire(): ChildProcess {
  count++;
  // What it says when it breaks down is told by `next`.
  const painter = fork(fileURLToPath(new URL('./painter.ts', import.meta.url)), {
    serialization: 'advanced',
    stdio: ['ignore', 'ignore', 'ignore', 'ipc'],
  });
  painter.unref();
  painter.channel?.unref();
  return painter;
}

function next(painter: ChildProcess) {
  const job = waiting.shift();
  if (!job) return void idle.push(painter);
  painter.channel?.ref();
  const done = (reply: Uint8Array | string) => {
    painter.off('exit', lost);
    painter.channel?.unref();
    if (typeof reply === 'string') job.reject(new Error(reply));
    else job.resolve(reply);
    next(painter);
  };
  const lost = () => {
    painter.off('message', done);
    count--;
    job.reject(new Error('the renderer breaks down over it: perhaps a group or a blur lies far outside the picture'));
    if (waiting.length) next(hire());
  };
  painter.once('message', done);
  painter.once('exit', lost);
  painter.send(job.order);
}

import { type ChildProcess, fork } from 'node:child_process';
import { cpus } from 'node:os';
import { fileURLToPath } from 'node:url';
import type { ResvgRenderOptions } from '@resvg/resvg-js';

/** A document to draw. Its ground may be larger than the picture, which lies in its top left corner. */
export interface Order {
  svg: string;
  width: number;
  height: number;
  font: ResvgRenderOptions['font'];
}

/** The part of the picture where something can be seen, at least one pixel. */
export interface Painted {
  x: number;
  y: number;
  width: number;
  height: number;
  /** Straight RGBA. */
  data: Uint8Array;
}

interface Job {
  order: Order;
  resolve(painted: Painted): void;
  reject(error: Error): void;
}

const waiting: Job[] = [];
const idle: ChildProcess[] = [];
let count = 0;

/**
 * Has a picture drawn by one of a few processes, a core each. The renderer ends its whole process when it meets a
 * picture that it cannot draw; so only that picture fails.
 */
export function paint(order: Order): Promise<Painted> {
  return new Promise((resolve, reject) => {
    waiting.push({ order, resolve, reject });
    const painter = idle.pop() ?? (count < cpus().length ? hire() : undefined);
    if (painter) next(painter);
  });
}

function hire(): ChildProcess {
  count++;
  // What it says when it breaks down is told by `next`.
  const painter = fork(fileURLToPath(new URL('./painter.mjs', import.meta.url)), {
    execArgv: [],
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
  // The process too: when it breaks down, its channel is gone before that is told.
  painter.ref();
  painter.channel?.ref();
  const done = (reply: Painted | string) => {
    painter.off('exit', lost);
    painter.unref();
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

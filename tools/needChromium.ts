/** Sees to it that the browser tests find a browser: installs Debian's where this machine allows it. */
import { spawnSync } from 'node:child_process';
import { findChromium } from './browser.ts';

function found(): boolean {
  try {
    findChromium();
    return true;
  } catch {
    return false;
  }
}

function apt(...args: string[]): boolean {
  return spawnSync('apt-get', args, { stdio: ['ignore', 'inherit', 'inherit'] }).status === 0;
}

if (!found() && process.getuid?.() === 0 && apt('update', '-qq')) apt('install', '-y', '-qq', 'chromium');
findChromium();

import { nativeShell } from '#engine/host/nativeShell';
import type { BasePlatform } from './BasePlatform.ts';
import { NativePlatform } from './NativePlatform.ts';
import { WebPlatform } from './WebPlatform.ts';

/** The one platform object, made by `initPlatform` at the start. */
export let platform: BasePlatform;

export function initPlatform(): void {
  platform ??= nativeShell.isPresent ? new NativePlatform() : new WebPlatform();
}

import { nativeShell } from '#engine/host/nativeShell';

/** Calls the app around the client. It answers, if at all, through a callback. */
export function nativeCall(name: string, argument = ''): void {
  // Never the argument: orders and players' data go this way.
  console.log(`nativeCall ${name}`);
  nativeShell.call(name, argument);
}

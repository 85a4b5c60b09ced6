/** The envelopes of the messages. One WebSocket message holds one frame; all numbers are little-endian. */

const CLIENT_HEADER = 18;
export const SERVER_HEADER = 14;
/** Both sides begin every frame with these: 777, the length of the body, 33, 44. */
const MARK = 777;
const SYSTEM = 33;
const COMMAND = 44;

/** The server closes a connection with this code when its player has come in elsewhere. */
export const CAME_ELSEWHERE = 4001;

export interface Frame {
  id: number;
  body: Uint8Array;
}

export function clientFrame(serial: number, id: number, body: Uint8Array): Uint8Array<ArrayBuffer> {
  const { frame, view } = begin(CLIENT_HEADER, body);
  view.setUint32(12, serial, true);
  view.setInt16(16, id, true);
  return frame;
}

/** Null when the bytes are no client's frame. */
export function readClientFrame(frame: Uint8Array): (Frame & { serial: number }) | null {
  if (frame.length < CLIENT_HEADER) return null;
  const view = new DataView(frame.buffer, frame.byteOffset, frame.length);
  if (view.getInt32(0, true) !== MARK || view.getInt32(4, true) !== frame.length - CLIENT_HEADER) return null;
  return { serial: view.getUint32(12, true), id: view.getInt16(16, true), body: frame.subarray(CLIENT_HEADER) };
}

export function serverFrame(id: number, body: Uint8Array): Uint8Array<ArrayBuffer> {
  const { frame, view } = begin(SERVER_HEADER, body);
  view.setUint16(12, id, true);
  return frame;
}

/** Null when the bytes end before the id does. The rest of the header is the server's own business. */
export function readServerFrame(frame: Uint8Array): Frame | null {
  if (frame.length < SERVER_HEADER) return null;
  const view = new DataView(frame.buffer, frame.byteOffset, frame.length);
  return { id: view.getUint16(12, true), body: frame.subarray(SERVER_HEADER) };
}

function begin(header: number, body: Uint8Array): { frame: Uint8Array<ArrayBuffer>; view: DataView } {
  const frame = new Uint8Array(header + body.length);
  frame.set(body, header);
  const view = new DataView(frame.buffer);
  view.setInt32(0, MARK, true);
  view.setInt32(4, body.length, true);
  view.setInt16(8, SYSTEM, true);
  view.setInt16(10, COMMAND, true);
  return { frame, view };
}

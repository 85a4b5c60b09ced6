import { WebSocket as NodeSocket } from 'ws';

/** Imported for its effect, by tests and tools: gives Node the sockets that browsers have. */
globalThis.WebSocket ??= NodeSocket as unknown as typeof WebSocket;

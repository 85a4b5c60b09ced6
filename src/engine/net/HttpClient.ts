export interface HttpAnswer {
  onText(text: string): void;
  /** No connection, no answer in time, or an answer that says the request failed. */
  onError(): void;
}

/** A phone that changes its network may leave a request hanging for minutes. */
const PATIENCE = 30_000;

/** Gets a text. With a `form` ("name=value&name=value", percent-encoded), posts that. */
export function httpLoad(url: string, form: string | null, answer: HttpAnswer): void {
  const init: RequestInit = { signal: AbortSignal.timeout(PATIENCE) };
  if (form !== null) {
    init.method = 'POST';
    init.body = form;
    init.headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
  }
  // The answer is handled outside the promise: what fails there is an error of the client, not of the request.
  request(url, init)
    .then(response => response.text())
    .then(
      text => queueMicrotask(() => answer.onText(text)),
      () => queueMicrotask(() => answer.onError()),
    );
}

/** Whoever tries again at once, in a tunnel, uses up all tries in a moment. */
const TUNNEL = 1000;

/** Gets a file, however long it takes. When there is no connection, it takes a moment to say so. */
export async function httpBytes(url: string): Promise<Uint8Array<ArrayBuffer>> {
  try {
    return new Uint8Array(await (await request(url)).arrayBuffer());
  } catch (error) {
    // An answer that says no is another error.
    if (error instanceof TypeError) await new Promise(resolve => setTimeout(resolve, TUNNEL));
    throw error;
  }
}

async function request(url: string, init?: RequestInit): Promise<Response> {
  const response = await fetch(url, init);
  if (!response.ok) throw new Error(`${response.status} ${response.statusText}: ${url}`);
  return response;
}

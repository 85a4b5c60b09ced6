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

/** Nobody has answered, or only a gateway whose server is away: later somebody may. */
export class NoAnswer extends Error {}

/** Gets a file, however long it takes. */
export async function httpBytes(url: string): Promise<Uint8Array<ArrayBuffer>> {
  // What is no address fails here already.
  const question = new Request(url);
  try {
    return new Uint8Array(await (await request(question)).arrayBuffer());
  } catch (error) {
    throw error instanceof TypeError ? new NoAnswer(url, { cause: error }) : error;
  }
}

async function request(question: string | Request, init?: RequestInit): Promise<Response> {
  const response = await fetch(question, init);
  if (response.ok) return response;
  const Reason = [502, 503, 504].includes(response.status) ? NoAnswer : Error;
  throw new Reason(`${response.status} ${response.statusText}: ${response.url}`);
}

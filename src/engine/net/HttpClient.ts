export interface HttpAnswer {
  onText(text: string): void;
  /** No connection, no answer in time, or an answer that says the request failed. */
  onError(): void;
}

/** A phone that changes its network may leave a request hanging for minutes. */
const PATIENCE = 30_000;

/** Gets a text. With a `form`, posts that (form-encoded) first. */
export function httpLoad(url: string, form: string | null, answer: HttpAnswer): void {
  const init: RequestInit = { signal: AbortSignal.timeout(PATIENCE) };
  if (form !== null) {
    init.method = 'POST';
    init.body = form;
    init.headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
  }
  // The answer is handled outside the promise: what fails there is an error of the client, not of the request.
  fetch(url, init)
    .then(async response => {
      if (!response.ok) throw new Error(response.statusText);
      const text = await response.text();
      queueMicrotask(() => answer.onText(text));
    })
    .catch(() => queueMicrotask(() => answer.onError()));
}

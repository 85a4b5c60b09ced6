/**
 * Requests to web servers. Variables are text in the form "name=value&name=value", percent-encoded.
 *
 * Each gives a promise, which fails when nobody answers and when the reply's status says that the request failed.
 */
export const HttpClient = {
  async get(url: string, variables = ''): Promise<string> {
    return (await request(withQuery(url, variables))).text();
  },

  async post(url: string, variables = ''): Promise<string> {
    const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
    return (await request(url, { method: 'POST', headers, body: variables })).text();
  },

  async getBytes(url: string): Promise<Uint8Array<ArrayBuffer>> {
    return new Uint8Array(await (await request(url)).arrayBuffer());
  },
};

async function request(url: string, init?: RequestInit): Promise<Response> {
  const reply = await fetch(url, init);
  if (!reply.ok) throw new Error(`${reply.status} ${reply.statusText}: ${url}`);
  return reply;
}

function withQuery(url: string, variables: string): string {
  if (!variables) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${variables}`;
}

/*
 * Starts a real server before each test and talks to it with fetch, so routes, headers and
 * streaming are checked as a browser meets them. A fake bundler takes the place of the slow one
 * and lets a test raise an edit by hand. The bundler and the server are made anew for each test
 * and the server is closed after it, while one back end is shared by them all.
 */
import type { BundleName } from '../tools/bundle/bundles';
import { createBackend } from './backend/createBackend';
import { startServer, type HostServer } from './server';

/**
 * Offers the calls the server makes, plus `edit` and the set of listeners, through which a test
 * sees who is subscribed. Only the name 'news' fails to build.
 */
const fakeBundler = () => {
  const listeners = new Set<() => void>();
  return {
    edit: () => listeners.forEach((listener) => listener()),
    listeners,
    code: async (name: BundleName) => {
      if (name === 'news') throw new Error('NewsStack.tsx: Unexpected token (12:4)');
      return `globalThis.${name} = true`;
    },
    asset: async (address: string) =>
      address === '/assets/a.png' ? { body: new Uint8Array([1, 2]), type: 'image/png' } : undefined,
    onChange: (listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    close: async () => {},
  };
};

const backend = createBackend();
let bundler: ReturnType<typeof fakeBundler>;
let server: HostServer;
beforeEach(async () => {
  bundler = fakeBundler();
  // Port 0 lets the system pick a free one, which `server.url` then tells.
  server = await startServer({ port: 0, bundler, backend: () => backend });
});
afterEach(() => server.close());

test.each([
  ['/', 200, 'text/html'],
  ['/phone', 200, 'text/html'],
  ['/app/page.js', 200, 'text/javascript'],
  ['/app/phone.js', 200, 'text/javascript'],
  ['/fonts/Rubik-Medium.ttf', 200, 'font/ttf'],
  ['/fonts/..%2f..%2fpackage.json', 404, 'text/plain'],
  ['/dotlottie-player.wasm', 200, 'application/wasm'],
  ['/assets/a.png', 200, 'image/png'],
  ['/assets/b.png', 404, 'text/plain'],
  ['/api/_control', 200, 'application/json'],
])('%s answers %i as %s', async (address, status, type) => {
  const answer = await fetch(server.url + address);
  expect([answer.status, answer.headers.get('content-type')?.split(';')[0]]).toEqual([status, type]);
});

test('a bundle that can’t be built tells why', async () => {
  const answer = await fetch(`${server.url}/bundles/news.js`);
  expect([answer.status, await answer.text()]).toEqual([500, 'NewsStack.tsx: Unexpected token (12:4)']);
});

test('an edit is announced to an open page, and a closed one is forgotten', async () => {
  const leave = new AbortController();
  const { body } = await fetch(`${server.url}/events`, { signal: leave.signal });
  // The response can arrive before the stream has subscribed, and an edit made then would reach
  // nobody.
  while (!bundler.listeners.size) await new Promise((resolve) => setTimeout(resolve, 5));
  bundler.edit();
  const { value } = (await body?.getReader().read()) ?? {};
  expect(new TextDecoder().decode(value)).toBe('data: changed\n\n');
  leave.abort();
  // Ends only when the server has dropped its listener; if it never did, the test would time out.
  while (bundler.listeners.size) await new Promise((resolve) => setTimeout(resolve, 5));
});

test('a taken port is told by name', async () => {
  // The server from `beforeEach` already holds this port, so a second start on it has to fail.
  const port = Number(new URL(server.url).port);
  await expect(startServer({ port, bundler, backend: () => backend })).rejects.toThrow(
    `Port ${port} is taken`,
  );
});

/*
 * Serves a development site from one HTTP server: pages, styles, scripts built on request, ready
 * bundles, assets, a stream that announces edits, and the back end. `main` reads the port and
 * hands `startServer` a bundler that is still starting, and `startServer` sets up the routes and
 * listens. The routes hold the bundler as a promise, so pages answer at once and only requests
 * that need it wait. The back end is asked for through a function on each request, so a reloaded
 * one takes over without a restart.
 */
import { createHash } from 'node:crypto';
import { watch } from 'node:fs';
import { readdir, readFile } from 'node:fs/promises';
import type { Server } from 'node:http';
import path from 'node:path';
import { stripVTControlCharacters } from 'node:util';
import { serve } from '@hono/node-server';
import { build, type Plugin } from 'esbuild';
import { Hono, type Context } from 'hono';
import { streamSSE } from 'hono/streaming';
import { bundleNames, type BundleName } from '../tools/bundle/bundles';
import type { DevBundler } from '../tools/bundle/devBundler';
import { BACK_END_PATH } from './backend/addressOf';
import { createBackend } from './backend/createBackend';

const DEFAULT_PORT = 8080;
const FONTS = path.join(__dirname, '../packages/common/assets/fonts');
const PLAYER = path.join(
  path.dirname(require.resolve('@lottiefiles/dotlottie-web')),
  'dotlottie-player.wasm',
);

/** What `host/app` offers by address. */
const PAGES = { '/': 'page.html', '/phone': 'phone/phone.html' };
const STYLES = {
  '/app/fonts.css': 'fonts.css',
  '/app/page.css': 'page.css',
  '/app/phone.css': 'phone/phone.css',
};
const SCRIPTS = { '/app/page.js': 'page.tsx', '/app/phone.js': 'phone/main.ts' };

const inApp = (file: string): string => path.join(__dirname, 'app', file);

/**
 * `no-cache` lets a browser keep the answer but makes it ask again before using it, so an edit
 * shows at the next load.
 */
const send = (c: Context, body: string | Uint8Array<ArrayBuffer>, type: string) =>
  c.body(body, 200, { 'content-type': type, 'cache-control': 'no-cache' });

/**
 * Whatever keeps the file from being read, not just its absence, ends as a 404.
 */
const sendFile = async (c: Context, file: string, type: string) => {
  try {
    return send(c, await readFile(file), type);
  } catch {
    return c.notFound();
  }
};

/** Answers `import sdks from 'folder:phone/sdks'` with what each file of that folder exports under its own name. */
const folders: Plugin = {
  name: 'folders',
  setup: ({ onResolve, onLoad }) => {
    // 'folder:phone/sdks' becomes the path 'phone/sdks' in the namespace 'folder', which keeps
    // esbuild from looking for it on disk and leads it to the loader below.
    onResolve({ filter: /^folder:/ }, ({ path: name }) => ({
      path: name.replace('folder:', ''),
      namespace: 'folder',
    }));
    onLoad({ filter: /./, namespace: 'folder' }, async ({ path: folder }) => {
      // A file `maps.ts` gives `import { maps } from './maps';` and the entry `maps` in the
      // default export. So each name in the folder must be a valid identifier, and two files that
      // differ only in their extension would clash.
      const names = (await readdir(inApp(folder))).map((file) => path.parse(file).name);
      const imports = names.map((name) => `import { ${name} } from './${name}';`);
      // A virtual module has no folder of its own, so `resolveDir` tells esbuild where its './'
      // imports begin.
      return {
        contents: `${imports.join('\n')}\nexport default { ${names.join(', ')} };`,
        resolveDir: inApp(folder),
      };
    });
  },
};

/** The page's own scripts, made anew each time a browser asks. */
const buildScript = async (entry: string): Promise<string> => {
  // The result stays in memory. As the source map is inline, the script is the first output.
  const { outputFiles } = await build({
    entryPoints: [inApp(entry)],
    bundle: true,
    write: false,
    jsx: 'automatic',
    plugins: [folders],
    sourcemap: 'inline',
    logLevel: 'silent',
    define: { 'process.env.NODE_ENV': '"production"' },
  });
  return outputFiles[0]?.text ?? '';
};

/**
 * A bundle as it was last sent: the text to compare with, its bytes, and the tag made from those
 * bytes.
 */
interface SentBundle {
  code: string;
  body: Uint8Array<ArrayBuffer>;
  tag: string;
}

/** A phone has its bundles at hand, so here they mustn't wait for being hashed and encoded at each opening. */
const createBundleSender = (bundler: Promise<DevBundler>) => {
  // Keeps one version for a name; storing a new one lets the old one go.
  const sent = new Map<BundleName, SentBundle>();
  const prepare = (code: string): SentBundle => {
    const body = new TextEncoder().encode(code);
    // The double quotes are part of an ETag's syntax.
    return { code, body, tag: `"${createHash('sha1').update(body).digest('hex')}"` };
  };
  return async (c: Context, name: BundleName) => {
    // Rejects if the bundler didn't start or the bundle can't be built, and `onError` of the site
    // then answers with the message.
    const code = await (await bundler).code(name);
    const known = sent.get(name);
    // Equal text reuses its bytes and tag; changed text is encoded and hashed once, at the first
    // request after the edit.
    const bundle = known?.code === code ? known : prepare(code);
    sent.set(name, bundle);
    c.header('etag', bundle.tag);
    // A browser that already has this version gets an empty 304 in place of the whole bundle.
    if (c.req.header('if-none-match') === bundle.tag) return c.body(null, 304);
    return send(c, bundle.body, 'text/javascript; charset=utf-8');
  };
};

const createSite = (bundler: Promise<DevBundler>, backend: () => Hono): Hono => {
  const site = new Hono();
  // Made once for the site, so that what it remembers lasts from one request to the next.
  const sendBundle = createBundleSender(bundler);
  for (const [address, file] of Object.entries(PAGES))
    site.get(address, (c) => sendFile(c, inApp(file), 'text/html; charset=utf-8'));
  for (const [address, file] of Object.entries(STYLES))
    site.get(address, (c) => sendFile(c, inApp(file), 'text/css; charset=utf-8'));
  for (const [address, entry] of Object.entries(SCRIPTS))
    site.get(address, async (c) => send(c, await buildScript(entry), 'text/javascript; charset=utf-8'));
  for (const name of bundleNames) site.get(`/bundles/${name}.js`, (c) => sendBundle(c, name));

  return (
    site
      .get('/assets/*', async (c) => {
        // The bundler is asked with the whole path, '/assets/' included, and undefined from it
        // means a 404.
        const asset = await (await bundler).asset(new URL(c.req.url).pathname);
        return asset ? send(c, new Uint8Array(asset.body), asset.type) : c.notFound();
      })
      .get('/fonts/:file{Rubik-[A-Za-z]+\\.ttf}', (c) =>
        sendFile(c, path.join(FONTS, c.req.param('file')), 'font/ttf'),
      )
      .get('/dotlottie-player.wasm', (c) => sendFile(c, PLAYER, 'application/wasm'))
      .get('/events', (c) =>
        streamSSE(c, async (events) => {
          const { onChange } = await bundler;
          const stop = onChange(() => void events.writeSSE({ data: 'changed' }));
          // Hono closes the stream as soon as this callback is done, so it waits here until the
          // client has gone. Only then is the listener removed; without that, each closed page
          // would leave one behind.
          await new Promise<void>((resolve) => events.onAbort(() => resolve()));
          stop();
        }),
      )
      .all(`${BACK_END_PATH}/*`, (c) => backend().fetch(c.req.raw))
      // A build tool colours its messages for a terminal.
      .onError((error, c) => c.text(stripVTControlCharacters(error.message), 500))
  );
};

export interface HostServer {
  url: string;
  /**
   * Resolves once the server has stopped. Open connections are cut, not waited for.
   */
  close(): Promise<void>;
}

interface HostParts {
  /**
   * With 0 the system chooses, and the `url` of the result has the real port.
   */
  port: number;
  /** May still be starting. */
  bundler: DevBundler | Promise<DevBundler>;
  /**
   * Called for each request to the back end, so it may return a new instance at any time.
   */
  backend(): Hono;
}

/** Serves the page, the bundles and the back end on one origin. */
export const startServer = async ({ port, bundler, backend }: HostParts): Promise<HostServer> => {
  // A ready bundler and a starting one are alike from here on. The empty handler below keeps a
  // failed start from counting as an unhandled rejection, while `started` still rejects for those
  // who await it.
  const started = Promise.resolve(bundler);
  // Whoever asks for a bundle is told why there is none.
  started.catch(() => {});
  const server = serve({ fetch: createSite(started, backend).fetch, port }) as Server;
  // `serve` returns before the port is held, so the outcome is known only from whichever of the
  // two events comes first.
  await new Promise<void>((resolve, reject) => {
    server.once('listening', () => resolve());
    server.once('error', (error: NodeJS.ErrnoException) =>
      reject(
        error.code === 'EADDRINUSE'
          ? new Error(`Port ${port} is taken. Choose another one: PORT=${port + 1} npm start`)
          : error,
      ),
    );
  });
  const address = server.address();
  // With port 0 the real number is known only now.
  const actual = typeof address === 'object' && address ? address.port : port;
  return {
    url: `http://localhost:${actual}`,
    close: async () => {
      // `close` comes first so that no new connection gets in, but it finishes only when the last
      // one has ended. The connections must therefore be cut before the wait below.
      const closed = new Promise<void>((resolve) => server.close(() => resolve()));
      // Pages keep their event streams open.
      server.closeAllConnections();
      await closed;
    },
  };
};

/** The back end as its files are now. After an edit it is loaded anew, and its data starts over. */
const watchBackend = (): (() => Hono) => {
  const folder = path.join(__dirname, 'backend');
  // Undefined once a file has changed since the last load.
  let loaded: Hono | undefined = createBackend();
  // An event only marks the copy as stale, and the next request loads it. However many events come
  // before that request, they cost one load.
  watch(folder, { recursive: true }, () => {
    loaded = undefined;
  });
  const load = (): Hono => {
    // Node keeps required modules by their full path. All those of the folder are dropped, not
    // just `createBackend`, which would otherwise be given the old copies of its neighbours.
    for (const file of Object.keys(require.cache)) if (file.startsWith(folder)) delete require.cache[file];
    const fresh = require('./backend/createBackend') as typeof import('./backend/createBackend');
    return fresh.createBackend();
  };
  // The assignment keeps the instance, and with it the data, until the next edit.
  return () => (loaded ??= load());
};

const main = async (): Promise<void> => {
  // Loaded here and not at the top, so that a test which imports this module doesn't bring in the
  // bundler as well.
  const { startDevBundler } = await import('../tools/bundle/devBundler');
  const bundler = new Promise<DevBundler>((resolve, reject) => {
    // The port is tried first: a bundler takes seconds to start.
    setImmediate(() => startDevBundler().then(resolve, reject));
  });
  // An unset PORT gives NaN and '0' gives 0; both are falsy and lead to 8080.
  const port = Number(process.env.PORT) || DEFAULT_PORT;
  const { url } = await startServer({ port, bundler, backend: watchBackend() });
  console.log(`The phone is at ${url}`);
};

// True only when this file is the script that was started, so importing it starts nothing.
if (process.argv[1] === __filename)
  main().catch((error: unknown) => {
    console.error(error instanceof Error ? error.message : error);
    // Ends the process even if the bundler is still at work.
    process.exit(1);
  });

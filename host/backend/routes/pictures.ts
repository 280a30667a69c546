/*
 * Reads a WebP picture from disk for each request, and answers 404 when reading fails.
 */
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { Hono } from 'hono';
import { etag } from 'hono/etag';

const PICTURES = path.join(__dirname, '../data/pictures');

/** All that the services' answers show: a folder of `data/pictures` for each feature. */
export const pictures = () =>
  new Hono().get('/pictures/:folder{[a-z]+}/:file{[A-Za-z-]+\\.webp}', etag(), async (c) => {
    const { folder, file } = c.req.param();
    try {
      const picture = await readFile(path.join(PICTURES, folder, file));
      // `no-cache` lets a browser keep the picture but makes it ask again; `etag()` can then
      // answer 304 without the body.
      return c.body(new Uint8Array(picture), 200, {
        'content-type': 'image/webp',
        'cache-control': 'no-cache',
      });
    } catch {
      return c.notFound();
    }
  });

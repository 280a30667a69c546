import type { Context } from 'hono';

/** The part of the site that is the back end. */
export const BACK_END_PATH = '/api';

/** The back end's full address, for an app on any device. */
export const backEndOf = (c: Context): string => new URL(BACK_END_PATH, c.req.url).href;

/** The full address of one of its files or pages. */
export const addressOf = (c: Context, path: string): string => `${backEndOf(c)}/${path}`;

import { readdirSync } from 'node:fs';
import path from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { Hono, type MiddlewareHandler } from 'hono';
import type { ChoiceTable } from '../choice';
import { BACK_END_PATH } from './addressOf';
import { control } from './control';
import { createState, type State } from './state';

const ROUTES = path.join(__dirname, 'routes');

interface Feature {
  routes(state: State): Hono;
  choices?: ChoiceTable;
}

/**
 * A feature's calls are a file in `routes`, found by being there. `routes/rewards.ts` exports
 *   `rewards(state)`  a Hono with the calls. What it keeps between them comes from `state.own(createRewards)`;
 *   `choices`         if a person at the host's page decides something: `state.choice('rewardsTier')` tells what.
 * Its people, texts and lists lie in `data`, its pictures in a folder of `data/pictures`.
 */
const loadFeatures = (): Feature[] =>
  readdirSync(ROUTES)
    .filter((file) => file.endsWith('.ts') && !file.endsWith('.test.ts'))
    .map((file) => {
      const name = path.basename(file, '.ts');
      const loaded = require(path.join(ROUTES, file)) as Record<string, unknown>;
      const routes = loaded[name];
      if (typeof routes !== 'function') throw new Error(`routes/${file} exports no "${name}"`);
      return { routes: routes as Feature['routes'], choices: loaded.choices as ChoiceTable | undefined };
    });

const SLOW = 3000;

/** A browser can't set these headers from a script, so the app sends them under a name of our own. */
const realHeaderNames: MiddlewareHandler = async (c, next) => {
  for (const name of ['cookie', 'user-agent']) {
    const sent = c.req.header(`x-tavreno-${name}`);
    if (sent !== undefined) c.req.raw.headers.set(name, sent);
  }
  await next();
};

const troubled =
  (state: State): MiddlewareHandler =>
  async (c, next) => {
    const [, trouble] = [...state.troubles].findLast(([part]) => c.req.path.includes(part)) ?? [];
    if (trouble === 'failing') return c.json({ message: 'Something went wrong. Try again later!' }, 500);
    if (trouble === 'nonsense') return c.html('<h1>The gateway has lost its way</h1>');
    if (trouble === 'empty') return c.json({ data: null });
    if (trouble === 'slow') await wait(SLOW);
    return next();
  };

/** Stands in for the back end's services. A path starts with the service's name. */
export const createBackend = () => {
  const state = createState();
  const features = loadFeatures();
  const choices: ChoiceTable = Object.assign({}, ...features.map((feature) => feature.choices));
  const app = new Hono()
    .basePath(BACK_END_PATH)
    .route('/_control', control(state, choices))
    .use(realHeaderNames, troubled(state));
  for (const { routes } of features) app.route('/', routes(state));
  return (
    app
      .all('*', (c) => c.json({ message: `No service answers ${c.req.method} ${c.req.path}` }, 404))
      // A body that isn't JSON is the sender's mistake.
      .onError((error, c) => c.json({ message: error.message }, error instanceof SyntaxError ? 400 : 500))
  );
};

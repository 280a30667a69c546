import { setTimeout as wait } from 'node:timers/promises';
import { Hono, type MiddlewareHandler } from 'hono';
import { BACK_END_PATH } from './addressOf';
import { control } from './control';
import { accounts } from './routes/accounts';
import { bankOffers } from './routes/bankOffers';
import { campaigns } from './routes/campaigns';
import { landing } from './routes/landing';
import { news } from './routes/news';
import { pictures } from './routes/pictures';
import { suite } from './routes/suite';
import { webPages } from './routes/webPages';
import { createState, type State } from './state';

/** Each feature's calls, one file a feature. */
const FEATURES = [accounts, bankOffers, campaigns, landing, news, pictures, suite, webPages];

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
    if (trouble === 'slow') await wait(SLOW);
    return next();
  };

/** Stands in for the back end's services. A path starts with the service's name. */
export const createBackend = () => {
  const state = createState();
  const app = new Hono()
    .basePath(BACK_END_PATH)
    .route('/_control', control(state))
    .use(realHeaderNames, troubled(state));
  for (const feature of FEATURES) app.route('/', feature(state));
  return (
    app
      .all('*', (c) => c.json({ message: `No service answers ${c.req.method} ${c.req.path}` }, 404))
      // A body that isn't JSON is the sender's mistake.
      .onError((error, c) => c.json({ message: error.message }, error instanceof SyntaxError ? 400 : 500))
  );
};

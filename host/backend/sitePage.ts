import { html, raw } from 'hono/html';
import { page } from './page';

/**
 * A phone's web view runs the app's script in each page of the sites, and takes their messages. A browser frames them, so
 * there both go through the frame. It has no origin, and a page without one has neither storage nor cookies but these.
 */
const PLAYS_ALONG = `
const isSetUp = parent === window ? Promise.resolve() : new Promise((resolve) => {
  const stored = new Map();
  const cookies = new Map();
  Object.defineProperty(window, 'localStorage', { value: {
    getItem: (name) => stored.get(name) ?? null,
    setItem: (name, value) => void stored.set(name, String(value)),
  } });
  Object.defineProperty(document, 'cookie', {
    get: () => [...cookies].map((pair) => pair.join('=')).join('; '),
    set: (text) => {
      const [name, ...value] = text.split(';', 1)[0].split('=');
      cookies.set(name, value.join('='));
    },
  });
  window.ReactNativeWebView = { postMessage: (message) => parent.postMessage({ message }, '*') };
  addEventListener('message', ({ source, data }) => {
    if (source !== parent || typeof data?.setUp !== 'string') return;
    (0, eval)(data.setUp);
    resolve();
  });
  parent.postMessage({ address: location.href }, '*');
});`;

/** A token begins with its person's id. */
const SAYS_WHO_IS_IN = `
isSetUp.then(() => {
  const [, person] = /login_auth_token=([^.;]+)/.exec(document.cookie) ?? [];
  if (person) document.querySelector('footer').textContent = 'Logged in as ' + person;
});`;

const script = (code: string) =>
  html`<script>
    ${raw(code)};
  </script>`;

/** A page of our own sites, which the app shows in web views. `behaviour` runs once the app has said what it has to say. */
export const sitePage = (title: string, body: unknown, behaviour = '') =>
  page(
    title,
    html`${script(PLAYS_ALONG)} ${body}
      <footer style="margin-top: 32px; color: #666; font-size: 13px"></footer>
      ${script(SAYS_WHO_IS_IN)} ${behaviour && script(`isSetUp.then(() => {${behaviour}});`)}`,
  );

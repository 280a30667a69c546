import { Hono } from 'hono';
import { html } from 'hono/html';
import { sitePage } from '../sitePage';

/** Shows owners how others try to cheat them. */
export const fraudAlert = () =>
  new Hono().get('/site/fraud-alert', (c) =>
    c.html(
      sitePage(
        'How they cheat',
        html`<h1>“Scan this, and I’ll pay at once”</h1>
          <p>Who scans a code, or types a PIN, pays. Nobody has to do either to get money.</p>`,
      ),
    ),
  );

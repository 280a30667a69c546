/*
 * Serves the help centre as two kinds of HTML page: a list of the topics, and a single topic with
 * its answer. The links in the list are the request's own path plus the key in TOPICS, and the
 * second route looks the topic up by that key.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { TOPICS } from '../data/helpCentre';
import { sitePage } from '../sitePage';

/** Where sellers look first when they don't get on. */
export const helpCentre = () =>
  new Hono()
    .basePath('/site/help-centre')
    .get('/', (c) =>
      c.html(
        sitePage(
          'Help centre',
          html`<h1>How can we help?</h1>
            <ul>
              ${Object.entries(TOPICS).map(
                ([name, { title }]) => html`<li><a href="${c.req.path}/${name}">${title}</a></li>`,
              )}
            </ul>`,
        ),
      ),
    )
    .get('/:topic', (c) => {
      const topic = TOPICS[c.req.param('topic')];
      if (!topic) return c.notFound();
      return c.html(
        sitePage(
          topic.title,
          html`<h1>${topic.title}</h1>
            <p>${topic.answer}</p>`,
        ),
      );
    });

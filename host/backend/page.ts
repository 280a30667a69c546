import { html } from 'hono/html';

/** A web page of the services: plain, and readable in the app's frame. */
export const page = (title: string, body: unknown) =>
  html`<!doctype html>
    <html lang="en-IN">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      <style>
        body {
          max-width: 600px;
          margin: 0 auto;
          padding: 32px 20px 48px;
          color: #222;
          font:
            16px/1.6 system-ui,
            sans-serif;
        }
        h1 {
          margin: 16px 0 8px;
          font-size: 27px;
          line-height: 1.2;
        }
        h2 {
          margin: 28px 0 8px;
          font-size: 19px;
        }
        img {
          max-width: 100%;
          border-radius: 12px;
        }
        .badge {
          width: 104px;
          border-radius: 0;
        }
        ol {
          padding-left: 20px;
        }
        li::marker {
          color: #5e23dc;
          font-weight: 700;
        }
        small {
          color: #666;
        }
      </style>
      ${body}
    </html>`;

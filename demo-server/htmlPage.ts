import { html } from 'hono/html';

/** A page of the demo server's own: a white card with a title. */
export const htmlPage = (title: string, content: unknown) => html`<!doctype html>
  <html lang="fa" dir="rtl">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <style>
        body { margin: 0; padding: 32px 24px; background: #f4f6f8; color: #1d2939; font: 16px/1.9 system-ui, sans-serif; }
        main { max-width: 360px; margin: auto; padding: 24px; border-radius: 16px; background: #fff; text-align: center; }
        h1 { margin: 0 0 8px; font-size: 18px; }
        strong { display: block; margin: 16px 0 24px; font-size: 24px; }
        li { display: flex; justify-content: space-between; gap: 16px; text-align: right; }
        li span:last-child { white-space: nowrap; }
        ul { margin: 0; padding: 0; list-style: none; }
        button { width: 100%; margin-top: 12px; padding: 12px; border: 0; border-radius: 8px; background: #12805c; color: #fff; font: inherit; }
        button[value='false'] { background: none; color: #b42318; }
      </style>
    </head>
    <body>
      <main>${content}</main>
    </body>
  </html>`;

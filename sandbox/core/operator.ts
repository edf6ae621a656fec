import type { FastifyInstance } from 'fastify';
import type { Clock } from './clock';

/** Something that the exchange sent to a person outside the app. */
export interface Letter {
  kind: 'mail' | 'sms' | 'push';
  to: string;
  subject: string;
  text: string;
  /** A link or code that the reader needs. */
  link?: string;
  code?: string;
  at: number;
}

/** A button of the operator page, and a call for tests: POST `/sandbox/api/<name>` with the fields as JSON. */
export interface Switch {
  name: string;
  /** Under which heading it stands. */
  group: string;
  label: string;
  /** What can be filled in, with what stands there at first. */
  fields?: Record<string, string>;
  run(fields: Record<string, string>): unknown;
}

/** The page at `/sandbox`: everything that was sent out, and the switches that make things happen. */
export interface Operator {
  send(letter: Omit<Letter, 'at'>): void;
  letters(): Letter[];
  add(...switches: Switch[]): void;
}

const escapeHtml = (text: string) => text.replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`);

export function openOperator(api: FastifyInstance, clock: Clock): Operator {
  const letters: Letter[] = [];
  const switches: Switch[] = [];

  api.get('/sandbox', async (_, reply) => reply.type('text/html').send(page(letters, switches, clock)));
  api.get('/sandbox/api/outbox', async () => ({ letters }));
  api.post<{ Params: { name: string }; Body: Record<string, string> | null }>(
    '/sandbox/api/:name',
    async (request, reply) => {
      const found = switches.find(one => one.name === request.params.name);
      if (!found) return reply.code(404).send({ message: `There is no switch "${request.params.name}"` });
      const result = await found.run({ ...found.fields, ...request.body });
      return reply.send({ done: true, result });
    },
  );

  return {
    send: letter => void letters.unshift({ ...letter, at: clock.now() }),
    letters: () => letters,
    add: (...more) => void switches.push(...more),
  };
}

const page = (letters: Letter[], switches: Switch[], clock: Clock) => {
  const groups = [...new Set(switches.map(one => one.group))];
  return `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Vantorix sandbox</title>
<style>
body{font:14px/20px system-ui,sans-serif;background:#F6F4F8;color:#2F2839;margin:0 auto;max-width:1140px;padding:24px 16px}
h1{font-size:24px;line-height:32px}h2{font-size:16px;margin:24px 0 8px}
section{background:#fff;border-radius:4px;padding:4px 16px}
form,article{border-top:1px solid #DFDBE5;padding:12px 0;display:flex;gap:8px;flex-wrap:wrap;align-items:center}
form:first-child,article:first-child{border:0}form b{flex:1 0 240px}
input{border:1px solid #DFDBE5;border-radius:4px;padding:8px;width:150px}
button{background:#8442A6;color:#fff;border:0;border-radius:4px;padding:12px 16px;font-weight:600;cursor:pointer}
article{display:block}article p{margin:4px 0;white-space:pre-wrap;overflow-wrap:anywhere}a{color:#8442A6}output{color:#6E6779;flex-basis:100%}
</style>
<h1>Vantorix sandbox</h1>
<p>It is ${new Date(clock.now()).toISOString().replace('T', ' ').slice(0, 19)} here. <a href="/">Website</a> · <a href="/phone">Phone app</a> · <a href="/catalogue">Components</a></p>
<h2>Sent out</h2><section>${
    letters
      .map(
        letter => `<article><b>${escapeHtml(letter.subject)}</b> · ${letter.kind} to ${escapeHtml(letter.to)}
<p>${escapeHtml(letter.text)}</p>${letter.link ? `<a href="${escapeHtml(letter.link)}">${escapeHtml(letter.link)}</a>` : ''}${
          letter.code ? `<b>${escapeHtml(letter.code)}</b>` : ''
        }</article>`,
      )
      .join('') || '<article>No mail, message or push yet.</article>'
  }</section>
${groups
  .map(
    group =>
      `<h2>${escapeHtml(group)}</h2><section>${switches
        .filter(one => one.group === group)
        .map(
          one =>
            `<form data-name="${escapeHtml(one.name)}"><b>${escapeHtml(one.label)}</b>${Object.entries(one.fields ?? {})
              .map(
                ([name, value]) =>
                  `<label>${escapeHtml(name)} <input name="${escapeHtml(name)}" value="${escapeHtml(value)}"></label>`,
              )
              .join('')}<button>Do it</button><output></output></form>`,
        )
        .join('')}</section>`,
  )
  .join('')}
<script>
for (const form of document.forms) form.addEventListener('submit', async event => {
  event.preventDefault();
  const answer = await fetch('/sandbox/api/' + form.dataset.name, {method: 'POST', headers: {'content-type': 'application/json'}, body: JSON.stringify(Object.fromEntries(new FormData(form)))});
  form.querySelector('output').textContent = answer.ok ? 'Done. ' + JSON.stringify((await answer.json()).result ?? '') : (await answer.json()).message;
});
</script></html>`;
};

/*
 * Compares the requests that the exchange answers with those written down in docs/api, and checks
 * that the page of recorded requests hides secrets.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { useExchange } from './testing';

const exchange = useExchange();
const pages = join(__dirname, '../docs/api');

test('docs/api describes every request of the exchange, and none that is gone', () => {
  const texts = readdirSync(pages).map(page => readFileSync(join(pages, page), 'utf8'));
  // Takes what stands in backticks, such as GET and a path, without the opening backtick, so that
  // it equals a key of `exchange.requests`. A page without requests adds nothing.
  const described = texts.flatMap(text => text.match(/(?<=`)(GET|POST|PUT|DELETE) \/[^`]+/g) ?? []);
  const answered = [...exchange.requests.keys()];
  expect({
    missing: answered.filter(name => !described.includes(name)),
    gone: described.filter(name => !answered.includes(name)),
  }).toEqual({ missing: [], gone: [] });
});

test('the page of requests shows the last question and answer without secrets', async () => {
  const linh = exchange.as('linh');
  // The token comes in an answer and the code below goes out in a question: both directions have
  // to be masked.
  const { socket_token } = (await linh('GET', '/api/v1/users/me')).body;
  await linh('POST', '/api/v1/touch_id/disable', { authy_code: '123456' });
  await linh('GET', '/api/v1/offers/0?country_code=vn');

  const { text } = await exchange.as()('GET', '/sandbox/requests');
  expect(text).toContain('linh@example.com');
  expect(text).toContain('country_code&quot;: &quot;vn');
  expect(text).toContain('This offer no longer exists.');
  expect(text).not.toContain(socket_token);
  expect(text).not.toContain('123456');
});

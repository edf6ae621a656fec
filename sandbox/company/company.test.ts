import { readFileSync } from 'node:fs';
import type { FastifyRequest } from 'fastify';
import { useExchange } from '../testing';
import { firstPage } from './firstPage';
import { outlines } from './outlines';

const exchange = useExchange();

test('pages about the company can be read without code, in the reader’s language', async () => {
  const template = readFileSync('public/firstPage.html', 'utf8');
  const view = (url: string) =>
    firstPage(exchange.sandbox.api)(
      { url, headers: {}, query: {}, protocol: 'https', host: 'x.test' } as FastifyRequest,
      template,
    );
  for (const rest of Object.keys(outlines))
    for (const market of ['vn', 'vn-vi', 'ng', 'za', 'in']) {
      const { title = '', head = '', body = '' } = (await view(`/home/${market}${rest}`)) ?? {};
      expect([rest, title]).toEqual([rest, expect.stringMatching(/\S{3}/)]);
      expect(head).toMatch(/name="description" content="[^"]{20}/);
      expect(JSON.parse(/ld\+json">(.*?)<\/script>/.exec(head)?.[1] ?? '')).toMatchObject({ name: expect.anything() });
      expect(body).toMatch(/<(p|h2|a [^>]*)>[^<]{9}/);
      expect(body).not.toMatch(/undefined|\{\{|[a-z]+_[a-z]+_/);
    }
  expect((await view('/home/vn-vi/escrow_service'))?.body).toContain('Coin được khóa');
  expect((await view('/home/za/about'))?.head).toContain('/home/za/about-us');
  expect(await view('/home/vn/fees')).toBeUndefined();
});

test('somebody becomes a partner once', async () => {
  const activate = (username?: string) => exchange.as(username)('POST', '/api/v1/partner_program/activate');
  expect((await activate()).status).toBe(401);
  expect((await activate('linh')).status).toBe(200);
  expect((await exchange.as('linh')('GET', '/api/v1/users/me')).body.partner_program_activated).toBe(true);
  expect((await activate('linh')).status).toBe(422);
});

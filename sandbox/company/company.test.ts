import { readFileSync } from 'node:fs';
import type { FastifyRequest } from 'fastify';
import { useExchange } from '../testing';
import { firstCountryPage } from './firstCountryPage';
import { firstPage } from './firstPage';
import { outlines } from './outlines';
import type { Reader } from './readerOf';
import { writePage } from './writePage';

const exchange = useExchange();

const open = (page: typeof firstPage) => (url: string) =>
  page(exchange.sandbox.api)(
    { url, headers: {}, query: {}, protocol: 'https', host: 'localhost' } as FastifyRequest,
    readFileSync('public/firstPage.html', 'utf8'),
  );

test('pages about the company can be read without code, in the reader’s language', async () => {
  const view = open(firstPage);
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

test('so can the page of a country and what Bitcoin costs there', async () => {
  const view = open(firstCountryPage);
  const nigeria = await view('/r/ng');
  expect(nigeria).toMatchObject({ title: 'Buy and sell coins in Nigeria', body: expect.stringContaining('with NGN') });
  expect(JSON.parse(/ld\+json">(.*?)<\/script>/.exec(nigeria?.head ?? '')?.[1] ?? '')).toMatchObject({
    '@type': 'FAQPage',
    mainEntity: expect.arrayContaining([expect.objectContaining({ name: 'How do I buy Bitcoin with NGN?' })]),
  });
  expect((await view('/r/vn-vi'))?.body).toContain('Mua bán Bitcoin tại Việt Nam');
  expect(await view('/r/gb')).toBeUndefined();

  const prices = await view('/calculator/za/usd');
  expect(prices?.head).toContain('localhost/calculator/za/zar">');
  expect(prices?.body).toMatch(/1 BTC = [\d,]{7,}\.\d\d ZAR/);
  expect(await view('/calculator/xx/abc')).toBeUndefined();
});

test('texts from elsewhere stay texts in a written page, and only pages can be linked', () => {
  const reader = { language: 'en', say: (key: string) => key } as Reader;
  const links = ['javascript:alert(1)', 'https://news.test/1'].map(address => ({ title: '<b>News', address }));
  const page = { title: '</h1><script>', parts: [], links, head: {}, address: 'https://localhost', jsonLd: {} };
  const { body } = writePage(readFileSync('public/firstPage.html', 'utf8'), reader, page);
  expect(body).toContain('<a href="https://news.test/1">&lt;b&gt;News</a>');
  expect(body).not.toMatch(/javascript:|<script>/);
});

test('somebody becomes a partner once', async () => {
  const activate = (username?: string) => exchange.as(username)('POST', '/api/v1/partner_program/activate');
  expect((await activate()).status).toBe(401);
  expect((await activate('linh')).status).toBe(200);
  expect((await exchange.as('linh')('GET', '/api/v1/users/me')).body.partner_program_activated).toBe(true);
  expect((await activate('linh')).status).toBe(422);
});

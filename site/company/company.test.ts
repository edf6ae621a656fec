/*
 * Opens pages through `firstPage` and `firstCountryPage` and reads title, head and body as plain
 * text, looking for words, structured data and leftovers of the template. The last test skips both
 * and hands `writePage` the real template with a title and links of its own, to see what becomes
 * of markup and odd addresses.
 */
import { readFileSync } from 'node:fs';
import { useSite } from '../testing';
import type { Reader } from '../visit';
import { firstCountryPage } from './firstCountryPage';
import { firstPage } from './firstPage';
import { outlines } from './outlines';
import { writePage } from './writePage';

const { viewOf } = useSite();

test('pages about the company can be read without code, in the reader’s language', async () => {
  const view = viewOf(firstPage);
  for (const rest of Object.keys(outlines))
    for (const market of ['vn', 'vn-vi', 'ng', 'za', 'in']) {
      // An address without a view falls back to empty strings and fails at the first expectation,
      // which carries `rest` along so that the failure names the page.
      const { title = '', head = '', body = '' } = (await view(`/home/${market}${rest}`)) ?? {};
      expect([rest, title]).toEqual([rest, expect.stringMatching(/\S{3}/)]);
      expect(head).toMatch(/name="description" content="[^"]{20}/);
      expect(JSON.parse(/ld\+json">(.*?)<\/script>/.exec(head)?.[1] ?? '')).toMatchObject({ name: expect.anything() });
      expect(body).toMatch(/<(p|h2|a [^>]*)>[^<]{9}/);
      // Traces of a text that wasn't filled in: a missing value, a placeholder of the template, or
      // a key such as `about_us_title` in place of its words.
      expect(body).not.toMatch(/undefined|\{\{|[a-z]+_[a-z]+_/);
    }
  expect((await view('/home/vn-vi/escrow_service'))?.body).toContain('Coin được khóa');
  expect((await view('/home/za/about'))?.head).toContain('/home/za/about-us');
  expect(await view('/home/vn/fees')).toBeUndefined();
});

test('so can the page of a country and what Bitcoin costs there', async () => {
  const view = viewOf(firstCountryPage);
  const nigeria = await view('/r/ng');
  expect(nigeria).toMatchObject({ title: 'Buy and sell coins in Nigeria', body: expect.stringContaining('with NGN') });
  expect(JSON.parse(/ld\+json">(.*?)<\/script>/.exec(nigeria?.head ?? '')?.[1] ?? '')).toMatchObject({
    '@type': 'FAQPage',
    mainEntity: expect.arrayContaining([expect.objectContaining({ name: 'How do I buy Bitcoin with NGN?' })]),
  });
  expect((await view('/r/vn-vi'))?.body).toContain('Mua bán Bitcoin tại Việt Nam');
  expect(await view('/r/gb')).toMatchObject({ status: 404 });

  const prices = await view('/calculator/za/usd');
  // The address asks for USD, yet the page goes by the country's own currency, so its lasting
  // address ends in `zar`.
  expect(prices?.head).toContain('localhost/calculator/za/zar">');
  expect(prices?.body).toMatch(/1 BTC = [\d,]{7,}\.\d\d ZAR/);
  expect(await view('/calculator/xx/abc')).toBeUndefined();
});

test('texts from elsewhere stay texts in a written page, and only pages can be linked', () => {
  const reader = { language: 'en', say: (key: string) => key } as Reader;
  const links = ['javascript:alert(1)', 'https://news.test/1'].map(address => ({ title: '<b>News', address }));
  const page = { title: '</h1><script>', parts: [], links, jsonLd: {} };
  const { body } = writePage(readFileSync('public/firstPage.html', 'utf8'), reader, page);
  expect(body).toContain('<a href="https://news.test/1">&lt;b&gt;News</a>');
  expect(body).not.toMatch(/javascript:|<script>/);
});

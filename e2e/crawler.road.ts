/*
 * Checks what a client that runs no scripts gets from the server. The first test lets `crawl`
 * gather pages and reads their titles. The second asks with plain `fetch`, so status, markup and
 * language are judged as they are sent.
 */
import { crawl } from './crawl';
import { expect, test } from './fixtures';

test('who runs no scripts finds every page, in each language, and learns what it is', async ({ sandbox }) => {
  const { wrong, pages } = await crawl(sandbox.url, ['vn']);
  expect(wrong).toEqual({});
  // Pages are keyed by full address, query included; one that was not found gives undefined and
  // fails the comparison.
  const titleOf = (path: string) => pages.get(sandbox.url + path)?.title;
  expect(titleOf('/btc/vn')).toBe('Mua bán Bitcoin bằng VND');
  expect(titleOf('/btc/vn-en')).toBe('Buy and sell Bitcoin with VND');
  expect(titleOf('/forum/vn-en/tin-tuc?page=2')).toBe('Coin news');
  // Guards against a crawl that ends early and so has nothing wrong to report.
  expect(pages.size).toBeGreaterThan(400);
});

test('what does not exist says so, and a reader’s own choice of language counts', async ({ sandbox }) => {
  const ask = (path: string, headers: Record<string, string> = {}) => fetch(sandbox.url + path, { headers });
  const gone = ['/home/vn/xyz', '/r/xx', '/btc/xx', '/forum/vn/series/999-x', '/forum/vn/author/nobodyxyz'];
  for (const path of [...gone, '/forum/vn/99999-x', '/forum/vn/kien-thuc?page=99']) {
    const answer = await ask(path);
    // The path stands beside the status so that a failure names the address.
    expect([path, answer.status]).toEqual([path, 404]);
    expect(await answer.text()).toContain('<meta name="robots" content="noindex">');
  }

  const browser = 'Mozilla/5.0 (Linux; Android 14) Chrome/140.0';
  const search = 'Mozilla/5.0 (compatible; Reader/2.1; +http://search.test/bot.html)';
  // From weak to strong: a browser's accept-language counts, a `market` cookie beats it, and a
  // language in the address beats both. The search reader gets 'vi' although it asks for en-US.
  for (const [path, headers, language] of [
    ['/btc/vn', {}, 'vi'],
    ['/btc/vn', { 'user-agent': search, 'accept-language': 'en-US' }, 'vi'],
    ['/btc/vn', { 'user-agent': browser, 'accept-language': 'en-US,en;q=0.9' }, 'en'],
    ['/btc/vn', { 'user-agent': browser, 'accept-language': 'en-US', cookie: 'market=vn-vi' }, 'vi'],
    ['/btc/vn-en', { 'user-agent': browser, 'accept-language': 'vi-VN', cookie: 'market=vn-vi' }, 'en'],
    ['/btc/ng', {}, 'en'],
  ] as const)
    expect([path, headers, await (await ask(path, headers)).text()]).toEqual([
      path,
      headers,
      expect.stringContaining(`<html lang="${language}"`),
    ]);
});

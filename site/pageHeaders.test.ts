/*
 * Checks the headers that openSite sends with pages, above all that the content policy lists the
 * scripts of the template and no others. The templates are written to a temporary folder, the site
 * is opened on it, and only then is a second script put into the file. Its hash must stay out of
 * every policy.
 */
import { createHash } from 'node:crypto';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openSite } from './site';

/**
 * The same digest that a browser makes of the text between the script tags, so a single space more
 * would change it.
 */
const hashOf = (script: string) => createHash('sha256').update(script).digest('base64');

test('every page runs our own scripts alone, in no frame of others, and an address with a token is told to nobody', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'pages-'));
  const page = '<title></title><script>own()</script><div id="root"></div>';
  writeFileSync(join(folder, 'index.html'), page);
  // This has to come before the file is written again: the hashes are to be those of the page as
  // it was at the start.
  const answer = openSite(folder);
  writeFileSync(join(folder, 'index.html'), `${page}<script>written()</script>`); // whoever got that into a page
  const exchange = { address: 'https://example.com', settings: {}, ask: async () => ({ status: 404, text: '' }) };

  const headersOf = async (url: string) => (await answer({ url, headers: {} }, exchange))?.headers;
  for (const page of ['/', '/btc/vn', '/phone', '/nowhere']) {
    const headers = await headersOf(page);
    const policy = String(headers?.['content-security-policy']);
    expect(policy).toContain(`'sha256-${hashOf('own()')}'`);
    expect(policy).not.toContain(hashOf('written()'));
    // The pattern stops at the next semicolon, since style-src does allow 'unsafe-inline'.
    expect(policy).not.toMatch(/script-src[^;]*unsafe/);
    expect(policy).toContain("frame-ancestors 'self'");
    expect(headers).toMatchObject({
      'x-frame-options': 'SAMEORIGIN',
      'x-content-type-options': 'nosniff',
      'cross-origin-opener-policy': 'same-origin',
    });
  }
  expect((await headersOf('/btc/vn/login/TOKEN'))?.['referrer-policy']).toBe('no-referrer');
  rmSync(folder, { recursive: true });
});

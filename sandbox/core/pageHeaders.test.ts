/*
 * Serves a small website from a temporary folder and reads the headers of its pages, including one
 * for an address that leads nowhere. The script in index.html must be allowed by its hash, the one
 * that firstView adds must not.
 */
import { createHash } from 'node:crypto';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import fastify from 'fastify';
import { servePages } from './pages';

/**
 * A policy names a script by the base64 SHA-256 of the exact text between its tags, so a single
 * added space would change it.
 */
const hashOf = (script: string) => createHash('sha256').update(script).digest('base64');

test('every page runs our own scripts alone, in no frame of others, and an address with a token is told to nobody', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'pages-'));
  writeFileSync(join(folder, 'index.html'), '<title></title><script>own()</script><div id="root"></div>');
  const api = fastify();
  const firstView = async () => ({ body: '<script>written()</script>' }); // whoever got that into a page
  servePages(api, folder, { settings: () => ({ API_URL: 'https://api.example' }), firstView });

  const headersOf = async (url: string) => (await api.inject(url)).headers;
  for (const page of ['/', '/btc/vn', '/phone', '/nowhere']) {
    const headers = await headersOf(page);
    const policy = String(headers['content-security-policy']);
    expect(policy).toContain(`'sha256-${hashOf('own()')}'`);
    expect(policy).not.toContain(hashOf('written()'));
    // The pattern stops at the semicolon that ends script-src, so "unsafe" in another directive
    // doesn't count.
    expect(policy).not.toMatch(/script-src[^;]*unsafe/);
    expect(policy).toContain("frame-ancestors 'self'");
    expect(headers).toMatchObject({
      'x-frame-options': 'SAMEORIGIN',
      'x-content-type-options': 'nosniff',
      'cross-origin-opener-policy': 'same-origin',
    });
  }
  expect((await headersOf('/btc/vn/login/TOKEN'))['referrer-policy']).toBe('no-referrer');
  rmSync(folder, { recursive: true });
});

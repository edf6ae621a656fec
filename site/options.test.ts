/*
 * Checks how readOptions joins the command line, the environment and the folder of the website,
 * and that wrong input throws an error whose text names the cause. A temporary folder with an
 * index.html stands for a built website and is removed at the end.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { readOptions } from './options';

const pages = mkdtempSync(join(tmpdir(), 'site-'));
writeFileSync(join(pages, 'index.html'), '');
afterAll(() => rmSync(pages, { recursive: true }));

/**
 * Splitting an empty line gives one empty word, which the filter removes, so that it counts as no
 * options.
 */
const read = (line: string, env: Record<string, string> = {}, folder = pages) =>
  readOptions(line.split(' ').filter(Boolean), env as unknown as NodeJS.ProcessEnv, folder);

test('the command line counts more than the environment, which also has the settings of the phone apps', () => {
  const env = { API_URL: 'https://a.example', PORT: '81', EXPO_PUBLIC_FORMS_URL: 'https://forms.example' };
  // The api comes from the line and loses its last slash, the port comes from the environment, and
  // FORMS_URL loses its prefix.
  expect(
    read('--api https://b.example/', { ...env, CARD_SITES: 'https://c.example, https://d.example' }),
  ).toMatchObject({
    api: 'https://b.example',
    port: 81,
    settings: { FORMS_URL: 'https://forms.example' },
    partners: { cards: ['https://c.example', 'https://d.example'] },
  });
});

test.each([
  ['', {}, /--api/],
  ['--api api.example.com', {}, /"api.example.com"/],
  ['--api https://a.example/v1', {}, /"https:\/\/a.example\/v1"/],
  ['--api https://a.example --port web', {}, /"web"/],
  ['--api https://a.example --pots 80', {}, /--pots/],
  ['--api http://localhost:8080', {}, /another --port/],
  ['--api https://a.example', { FRAMED_SITES: 'bank.example' }, /FRAMED_SITES/],
])('"%s" with %j starts nothing, and says why', (line, env, reason) => {
  expect(() => read(line, env)).toThrow(reason);
});

test('the folder of the website may be named from where the command is given', () => {
  // A relative path with a slash at its end comes out as the same absolute folder.
  expect(read('--api https://a.example', {}, `./${relative('', pages)}/`).pages).toBe(pages);
});

test('there is nothing to serve before the website is built', () => {
  expect(() => read('--api https://a.example', {}, join(pages, 'none'))).toThrow(/npm run build/);
});

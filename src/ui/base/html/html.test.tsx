/*
 * These tests follow HTML from text to what is shown. The first renders HtmlView, two check the
 * nodes or the speed of parseHtml, one checks isFrameOfKnownSite, and the last sends the nodes of
 * parseHtml through cleanNodes. SERVER_ENV and the API address are shared module state, which the
 * tests set before the calls that they check.
 */
import { render, screen } from '@testing-library/react-native';
import { SERVER_ENV } from '@/core/env/globals';
import { setApiAddress } from '@/core/http/address';
import { HtmlView } from '../../classic/HtmlView';
import { cleanNodes } from './cleanNodes';
import { isFrameOfKnownSite } from './frames';
import { parseHtml } from './parseHtml';

test('an article becomes texts, lists and links', () => {
  render(
    <HtmlView
      testID="article"
      htmlString={`<h4>HOW IT WORKS</h4><br/><p>Ask for &quot;escrow&quot; at
        <a href="https://example.com/a?b=1&amp;c=2">example.com</a></p><ol><li>Pay<li>Get the coin</ol>`}
    />,
  );
  expect(screen.getByRole('heading', { name: 'HOW IT WORKS' })).toBeOnTheScreen();
  expect(screen.getByText('Ask for "escrow" at example.com')).toBeOnTheScreen();
  expect(screen.getByText('2.')).toBeOnTheScreen();
});

test('scripts are no part of an article', () => {
  // The onclick stays in the tree as an attribute, so the word "steal" is in this text anyway. The
  // second pattern therefore looks only from the start of a children list to the next closing
  // bracket.
  const text = JSON.stringify(parseHtml('<p onclick="steal()">Hi<script>steal("<p>")</script><!-- <b> --></p>'));
  expect(text).toContain('Hi');
  expect(text).not.toMatch(/"children":\[[^\]]*steal/);
});

test('a tag whose name never ends keeps nobody waiting', () => {
  // Processor time of this process, in microseconds, so waiting for a busy machine doesn't count.
  const start = process.cpuUsage();
  parseHtml(`<${'a'.repeat(50_000)}`);
  expect(process.cpuUsage(start).user / 1000).toBeLessThan(1000); // in ms; it took four seconds
});

test('frames of known sites are known by the expressions of the server, of which one may be broken', () => {
  // The broken expression comes first, to show that its failure doesn't keep the second from being
  // tried.
  SERVER_ENV.markdown_iframe_convertible_url_regexes = ['(', 'videos\\.example'];
  expect(isFrameOfKnownSite('https://videos.example/1')).toBe(true);
  expect(isFrameOfKnownSite('https://other.example/1')).toBe(false);
  expect(isFrameOfKnownSite(undefined)).toBe(false);
});

test('what other users write holds words, links to the web and pictures that lie with us, and nothing else', () => {
  // The \n is a real line break inside the address. Browsers drop it there and would read the
  // javascript scheme.
  const written = `Pay <b onclick="steal()">here</b>: <a href="java\nscript:steal()">my bank</a>
    <a href="vantorix://withdraw">wallet</a> <a href="https://bank.example" target="_top">bank</a>
    <img src="data:image/svg+xml,evil"><img src="https://exchange.test/a.png" onerror="steal()">
    <img src="https://spy.example/a.png">
    <iframe src="https://evil.example"></iframe><form action="/logout"><div>Hello</div></form>`;
  setApiAddress('https://exchange.test');
  const element = (name: string, attributes: object, ...children: unknown[]) => ({ name, attributes, children });
  // The line breaks and spaces between the elements are nodes too. Only those at the top that are
  // blank go; ': ' stays.
  const left = cleanNodes(parseHtml(written)).filter(node => typeof node !== 'string' || node.trim());
  expect(left).toEqual([
    'Pay ',
    element('b', {}, 'here'),
    ': ',
    'my bank',
    'wallet',
    element('a', { href: 'https://bank.example' }, 'bank'),
    element('img', { src: 'https://exchange.test/a.png' }),
    element('div', {}, 'Hello'),
  ]);
});

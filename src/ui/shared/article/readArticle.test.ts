/*
 * Checks what `readArticle` lets through: frames for tweets and the site's own forms, links with
 * the right `rel`, and no scripts or foreign media. It also limits the time that repetitive input
 * may take.
 */
import { readArticle } from './readArticle';

const FORMS = 'https://forms.example/exchange';
const kinds = (content: string) => readArticle(content, FORMS).map(part => part.kind);

test('frames stand only for tweets and for our own forms, wherever they are in the text', () => {
  const tweet = (url: string) => `<div data-tweet='1' data-url='${url}'></div>`;
  const form = (url: string, height = '') => `<div data-typeform='1' data-url='${url}' ${height}></div>`;
  // The `center` around the tweet is dissolved, because the reader goes into any node that holds
  // an embed.
  expect(readArticle(`<center>${tweet('https://twitter.com/a/status/12')}</center>`, FORMS)).toEqual([
    { kind: 'tweet', id: '12' },
  ]);
  expect(readArticle(`Before\n\n${form(`${FORMS}/to/a`, "data-height='32rem'")}\n\nAfter`, FORMS)).toMatchObject([
    { kind: 'text' },
    { kind: 'form', address: `${FORMS}/to/a`, height: '32rem' },
    { kind: 'text' },
  ]);
  // A height must be digits and then `rem` or `px`, with nothing after them. This one fails as a
  // whole and becomes 60rem.
  expect(readArticle(form(`${FORMS}/to/a`, "data-height='1px;position:fixed'"), FORMS)).toMatchObject([
    { height: '60rem' },
  ]);
  // None of these may become a frame. The last piece of a tweet's address must be digits alone, so
  // `12?x=<script>` doesn't count as 12.
  for (const hostile of [
    tweet('https://twitter.com/a/status/12?x=<script>'),
    tweet('javascript:alert(1)'),
    form('https://evil.example/to/a'),
    form(`${FORMS}.evil.example/to/a`),
    form(`${FORMS}/../../login`),
    form('javascript:alert(1)'),
  ])
    expect(kinds(hostile)).not.toContainEqual(expect.stringMatching(/tweet|form/));
});

// Each part is repeated to about 50,000 characters: `<a` 25,000 times, `<script ` 6,250 times.
test.each(['<a', '<script ', '<!--', '<!doctype', '*a_', '> ', '1. ', '['])(
  'an article of nothing but "%s" keeps nobody waiting',
  part => {
    // CPU time is measured, so waiting for a busy machine doesn't count. It comes in microseconds,
    // hence the division by 1000.
    const start = process.cpuUsage();
    readArticle(part.repeat(50_000 / part.length), FORMS);
    expect(process.cpuUsage(start).user / 1000).toBeLessThan(3000); // in ms; some took minutes
  },
);

test('search engines are told which links the users of the forum put there', () => {
  const linksOf = (isByUser: boolean) => JSON.stringify(readArticle('[a](https://casino.example)', FORMS, isByUser));
  expect(linksOf(true)).toContain('{"href":"https://casino.example","rel":"nofollow ugc"}');
  expect(linksOf(false)).toContain('{"href":"https://casino.example"}');
});

test('nothing else of an article can run or show a page of others', () => {
  const content = `# Title\n\n[a](javascript:steal()) [b](/btc/vn) [c](//evil.example)
<script>steal()</script><iframe src="https://evil.example"></iframe><video src="https://evil.example"></video>
<img src="x" onerror="steal()"><b onclick="steal()">bold</b>`;
  const text = JSON.stringify(readArticle(content, FORMS));
  // `"h1"` is in the pattern because an article's top heading has to come out as `h2`.
  expect(text).not.toMatch(/steal|evil|iframe|video|onclick|"h1"/);
  expect(text).toMatch(/"h2".*"href":"\/btc\/vn".*bold/);
});

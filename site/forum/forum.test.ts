/*
 * Asks firstPost and firstPosts for pages by their paths and compares title, head and body as
 * text. Posts that a test needs are first published into the sandbox of the shared exchange
 * through postBook. Undefined means that the address is none of the view's own, while a 404 means
 * that it names a post or a list that is not there.
 */
import { postBook } from '../../sandbox/forum/postBook';
import { useSite } from '../testing';
import { firstPost } from './firstPost';
import { firstPosts } from './firstPosts';

const { exchange, viewOf } = useSite();

test('the page of a post can be read without code, and nothing of what was written in it runs', async () => {
  const view = viewOf(firstPost);
  // The closing title tag comes first, so that the script would leave the title element if this
  // were written there unescaped.
  const hostile = '</title><script>steal()</script>';
  const { id } = postBook(exchange.sandbox).publish({
    group: 'discussion',
    title: `Fees ${hostile}`,
    content: `A **good** [question](https://casino.example).\n\n${hostile}<img src="https://a.test/b.png" onerror="steal()">`,
    author_name: hostile,
    cover_image_url: '"><script>steal()</script>',
  });
  const { title, head = '', body = '' } = (await view(`/forum/vn-en/${id}-fees?utm_source=a`)) ?? {};
  // The title is still plain text here; writeHead escapes it when it writes the tag.
  expect(title).toBe(`Fees ${hostile}`);
  expect(body).toContain('<strong>good</strong> <a href="https://casino.example" rel="nofollow ugc">question</a>.');
  expect(body).toContain('<a class="buy" href="/btc/vn-en">Buy Bitcoin with VND</a>');
  // The page's own structured data stands in a script element too, so its opening tag is taken out
  // before looking for others.
  expect(body + head.replace(/<script data-own type="application\/ld\+json">/g, '')).not.toMatch(/<script|onerror/);
  expect(head).toContain(`<link rel="canonical" href="`);
  expect(head).toContain('<meta name="robots" content="index">');
  // Two matches mean one canonical link and one og:title, so the tags of the post and those of the
  // page do not double each other.
  expect(head.match(/rel="canonical"|og:title/g)).toHaveLength(2);
  expect((await view('/forum/vn/7557-x'))?.head).toContain('content="noindex"');
  expect((await view('/forum/vn/99999-gone'))?.status).toBe(404);
  for (const other of ['/forum/vn', '/btc/vn', '/forum/xx/8001-a']) expect(await view(other)).toBeUndefined();
});

test('the posts of a list can be read and followed without code, under the name of the list', async () => {
  const view = viewOf(firstPosts);
  const hostile = '</title><script>steal()</script>';
  postBook(exchange.sandbox).publish({ group: 'discussion', title: hostile, content: '', author_name: 'linh' });

  const discussions = (await view('/forum/vn-en/thao-luan')) ?? { title: '', head: '', body: '' };
  expect(discussions.title).toBe('What people ask about coins');
  expect(discussions.body).toContain('<a href="/forum/vn-en/8002-how-do-you-set-the-price-of-your-offers">How do you');
  expect(discussions.body).not.toContain('<script');
  expect(discussions.body).toContain('<a href="/forum/vn-en/kien-thuc">Learn</a>');
  expect(discussions.head).toContain('canonical" href="https://localhost/forum/vn-en/thao-luan">');
  expect((await view('/learn/vn-en'))?.title).toBe('Learn about coins');
  expect((await view('/forum/ng/author/linh'))?.body).toContain('Do you keep a little USDT');
  expect((await view('/forum/za-vi/series/1-fendara-basic'))?.title).toBe('Coin cho người mới bắt đầu');
  // An alias that belongs to no group of the country gives undefined, not a 404.
  for (const other of ['/forum/vn/submit-post', '/forum/vn/news', '/btc/vn', '/forum/xx'])
    expect(await view(other)).toBeUndefined();
  // A series is looked up by the number in front, here 99, and one that is not found is a 404.
  expect(await view('/forum/vn/series/99-gone')).toMatchObject({ status: 404 });
  const second = await view('/forum/vn-en/tin-tuc?page=2');
  expect(second?.head).toContain('canonical" href="https://localhost/forum/vn-en/tin-tuc?page=2">');
  // The link to page 1 carries no query, so the first page keeps a single address.
  expect(second?.body).toContain('<a href="/forum/vn-en/tin-tuc" aria-label="Page 1">1</a>');
});

test('a post in any script has an address, and what its author left out is said in general', async () => {
  const words = { title: 'តើប៊ីតខញជាអ្វី?', content: 'សួស្តី', description: '', cover_image_url: '' };
  const { id, slug } = postBook(exchange.sandbox).publish({ group: 'discussion', ...words });
  // The slug goes in unencoded; firstPost needs just the digits and the dash to find the post.
  const head = (await viewOf(firstPost)(`/forum/kh-en/${id}-${slug}`))?.head;
  expect(head).toContain('<meta name="robots" content="index">');
  expect(head).toContain('<meta property="og:description" content="An article from the Vantorix forum.">');
  expect(head).toContain('<meta property="og:image" content="https://localhost/vantorix-cover.jpg">');
});

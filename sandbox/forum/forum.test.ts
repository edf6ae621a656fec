/*
 * Runs the forum through its requests as users and strangers see it, moving the sandbox's clock by
 * hand instead of waiting. The tests cover the life of a comment, that of an article, and the
 * language marks in what users write. The times they advance are tied to the delays in the
 * features, so a change there needs one here.
 */
import type { PostComment } from '@/features/forum/comments/records';
import { useExchange } from '../testing';

const exchange = useExchange();
const DISCUSSION = 8002;
const LIST = `/api/v1/post_comments?post_id=${DISCUSSION}`;
/**
 * Without a name it reads as a stranger, who isn't signed in.
 */
const read = async (username?: string): Promise<PostComment[]> =>
  (await exchange.as(username)('GET', LIST)).body.post_comments;

test('a comment is its author’s alone until it was read; then somebody answers, and the post counts both', async () => {
  const linh = exchange.as('linh');
  const countOf = async () => (await linh('GET', `/api/v1/posts/${DISCUSSION}`)).body.comments_count;
  const before = await countOf();
  const written = await linh('POST', '/api/v1/post_comments', { content: ' I wait. ', post_id: DISCUSSION });
  expect(written.body).toMatchObject({ content: 'I wait.', status: 'pending' });
  expect((await read('linh'))[0]?.content).toBe('I wait.');
  expect((await read())[0]?.content).not.toBe('I wait.');
  // Reading takes 6 seconds and answering 8 more, so 15 are enough for both. It also stays below
  // the 40 seconds after which strangers may speak up.
  exchange.sandbox.clock.advance(15_000);
  expect((await read())[0]).toMatchObject({ content: 'I wait.', children: [{ status: 'approved' }] });
  // One for the comment and one for its answer.
  expect(await countOf()).toBe(before + 2);

  await linh('POST', '/api/v1/post_comments', { content: 'http://a.b http://c.d', post_id: DISCUSSION });
  // Past the 6 seconds of reading: the comment with two links is gone, and the earlier one is the
  // newest again, even for its author.
  exchange.sandbox.clock.advance(7000);
  expect((await read('linh'))[0]?.content).toBe('I wait.');
  expect((await exchange.as()('POST', '/api/v1/post_comments', { content: 'x', post_id: DISCUSSION })).status).toBe(
    401,
  );
});

test('an article becomes a discussion, and its author hears of it', async () => {
  const linh = exchange.as('linh');
  const article = { title: 'What I learned in a year', content: 'A **lot**.', country_code: 'vn' };
  expect((await linh('POST', '/api/v1/posts/submit', { ...article, title: 'Short' })).status).toBe(422);
  // One character over the limit, before title and description are added.
  const tooLong = { ...article, content: 'a'.repeat(50_001) };
  expect((await linh('POST', '/api/v1/posts/submit', tooLong)).status).toBe(422);
  await linh('POST', '/api/v1/posts/submit', article);
  // An article is read for 15 seconds. The two refused ones leave no notice, so the first notice
  // is about this one.
  exchange.sandbox.clock.advance(16_000);
  const { path } = exchange.sandbox.notices.of(exchange.sandbox.users.named('linh').id)[0] ?? {};
  expect(path).toMatch(/^\/forum\/vn\/\d+-what-i-learned-in-a-year$/);
  const { posts } = (await linh('GET', '/api/v1/posts?country_code=vn&group=discussion')).body;
  expect(posts[0]).toMatchObject({ title: article.title, author_name: 'linh' });
});

test('the marks that hold two languages together are none in what users write', async () => {
  // Three characters from the private use area of Unicode, which are put into each field below.
  const [from, between, to] = ['\uE000', '\uE001', '\uE002'];
  const text = (one: string) => `What I learned ${one}`;
  // Cuts the uploaded picture's address down to its path.
  const [picture] = /\/uploads\/.*/.exec(await exchange.upload('linh', 'b.png')) ?? [];
  // Holds a mark both as the character itself and as a reference in HTML, since the two are
  // treated differently.
  const content = `<img src="${picture}" alt="&#xE000;&#xE001;"> ${text(between)} &#xE002;<a href="https://a/ onerror=steal() x=">b</a>`;
  const article = { title: text(from), description: text(to), content, country_code: 'vn' };
  await exchange.as('linh')('POST', '/api/v1/posts/submit', article);
  exchange.sandbox.clock.advance(16_000);
  const { posts } = (await exchange.as()('GET', '/api/v1/posts?country_code=vn&group=discussion')).body;
  // Without its mark the title ends in a space, which is trimmed when the article is published.
  expect(posts[0].title).toBe('What I learned');
  // As it leaves the exchange, the link's quotes still hold the text that is in them.
  const post = (await exchange.as()('GET', `/api/v1/posts/${posts[0].id}`)).body;
  // The raw mark is gone and leaves two spaces side by side, while the reference is still there as
  // it was typed.
  expect(post.content).toContain('What I learned  &#xE002;<a href="https://a/ onerror=steal() x=">b</a>');

  // Messages lose the marks as well, and the words around them close up into one plain sentence.
  const letter = { receiver_username: 'thandi', content: `I have ${from}not ${between}${to}received anything` };
  await exchange.as('linh')('POST', '/api/v1/messages', letter);
  const { messages } = (await exchange.as('thandi')('GET', '/api/v1/messages?receiver_username=linh')).body;
  expect(messages.at(-1).content).toBe('I have not received anything');
});

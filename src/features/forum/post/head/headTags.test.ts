/*
 * Checks the head tags built from one whole post and a fixed place. Two small filters read them
 * back: one picks the contents of meta tags by name, the other the structured records. Cases
 * spread the shared post and change single fields, so the base stays the same for all.
 */
import { type HeadTag, jsonLdText } from '@/platform/ownHeadRecord';
import type { WholePost } from '../../posts/records';
import { headTags } from './headTags';

const post = {
  title: 'Fees</script><script>steal()',
  description: 'What they pay for',
  cover_image_url: '/covers/fees.svg',
  author_name: '',
  category_name: 'Basics',
  published_at_timestamp: 1_800_000_000,
  json_ld: '{"@type":"FAQPage"}',
  redirect_post_url: '',
} as WholePost;
const place = { address: 'https://x.test/forum/vn/1-fees', site: 'https://x.test', market: '/btc/vn-en' };
const contentOf = (tags: HeadTag[], name: string) =>
  tags.flatMap(tag => ('meta' in tag && tag.name === name ? tag.content : []));
const records = (tags: HeadTag[]) => tags.flatMap(tag => ('jsonLd' in tag ? tag.jsonLd : []));

test('a post without an author is the operator’s, its picture has a whole address, and both records are there', () => {
  const tags = headTags(post, place);
  expect(contentOf(tags, 'article:author')).toEqual(['Vantorix']);
  expect(contentOf(tags, 'og:image')).toEqual(['https://x.test/covers/fees.svg']);
  expect(contentOf(tags, 'refresh')).toEqual([]);
  // 1_800_000_000 seconds times 1000 are the milliseconds of 08:00 UTC on 15 January 2027.
  expect(records(tags)).toMatchObject([
    { '@type': 'NewsArticle', author: { url: 'https://x.test/btc/vn-en' }, datePublished: '2027-01-15T08:00:00.000Z' },
    { '@type': 'FAQPage' },
  ]);
});

test('no text of a post ends the place of its record, and what is no record stays out', () => {
  expect(records(headTags(post, place)).map(jsonLdText).join()).not.toContain('<');
  // JSON.parse throws on this text, so only the article made from the post's fields is left.
  expect(records(headTags({ ...post, json_ld: '</script><script>steal()</script>' }, place))).toHaveLength(1);
});

// A path is resolved against the site, http and https addresses are kept, and other schemes give
// no refresh tag.
test.each([
  ['https://other.example/a', ['0; url=https://other.example/a']],
  ['/forum/vn/2-new', ['0; url=https://x.test/forum/vn/2-new']],
  ['javascript:steal()', []],
  ['data:text/html,steal', []],
])('a post that has moved to %s', (redirect_post_url, expected) => {
  expect(contentOf(headTags({ ...post, redirect_post_url }, place), 'refresh')).toEqual(expected);
});

import type { HeadTag } from '@/platform/ownHeadRecord';
import type { WholePost } from '../../posts/records';
import { movedTo } from '../movedTo';

interface PostPlace {
  /** Of the page. */
  address: string;
  /** Of the operator's site. */
  site: string;
  /** Path of the market in the language in which the post is read: "/btc/vn-en". */
  market: string;
}

const OPERATOR = 'Vantorix';

/** What search engines and link previews read of a post. */
export function headTags(post: WholePost, place: PostPlace): HeadTag[] {
  const { title, description, cover_image_url: picture, author_name, category_name } = post;
  const image = picture.startsWith('/') ? place.site + picture : picture;
  const target = movedTo(post, place.site);
  const publishedAt = new Date(post.published_at_timestamp * 1000).toISOString();
  const own = (property: string, content: string): HeadTag => ({ meta: 'property', name: property, content });
  const tags: HeadTag[] = [
    { meta: 'name', name: 'description', content: description },
    own('og:url', place.address),
    own('og:title', title),
    own('og:description', description),
    own('og:image', image),
    own('article:publisher', place.site),
    own('article:author', author_name || OPERATOR),
    own('article:section', category_name),
    own('article:published_time', publishedAt),
    { meta: 'name', name: 'twitter:image', content: image },
    ...(target ? [{ meta: 'http-equiv' as const, name: 'refresh', content: `0; url=${target.href}` }] : []),
    { jsonLd: newsArticle(post, { ...place, image: image || undefined, publishedAt }) },
    ...readJson(post.json_ld),
  ];
  // What its author left out is said by the page in general.
  return tags.filter(tag => !('content' in tag) || tag.content);
}

/** In the words of the public vocabulary for structured data. */
const newsArticle = (
  { title, description }: WholePost,
  { address, site, market, image, publishedAt }: PostPlace & { image?: string; publishedAt: string },
) => ({
  '@context': 'https://schema.org',
  '@type': 'NewsArticle',
  mainEntityOfPage: { '@type': 'WebPage', '@id': address },
  headline: title,
  description,
  image,
  author: { '@type': 'Organization', name: OPERATOR, url: site + market },
  publisher: {
    '@type': 'Organization',
    name: OPERATOR,
    logo: { '@type': 'ImageObject', url: `${site}/logo-new-white-small.png` },
  },
  datePublished: publishedAt,
});

/** The server's own record comes as text. What is no record stays out. */
function readJson(text: string): HeadTag[] {
  try {
    const jsonLd = JSON.parse(text);
    return typeof jsonLd === 'object' && jsonLd ? [{ jsonLd }] : [];
  } catch {
    return [];
  }
}

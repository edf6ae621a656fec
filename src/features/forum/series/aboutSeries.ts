import type { ForumPost, PostSeries } from '../posts/records';

/** What search engines and link previews are told of a series: what it begins with, and its picture. */
export const aboutSeries = ({ image_url: picture }: PostSeries, posts: ForumPost[], site: string) => ({
  description: posts
    .slice(0, 3)
    .map(({ title }) => title)
    .join(' · '),
  image: picture.startsWith('/') ? site + picture : picture,
});

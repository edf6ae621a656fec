import type { ForumPost } from './records';

/** A post of which a test names only what matters to it. */
export const examplePost = (facts: Partial<ForumPost> = {}): ForumPost => ({
  id: 1,
  slug: `post-${facts.id ?? 1}`,
  title: `Post ${facts.id ?? 1}`,
  description: 'What it is about',
  cover_image_url: '/cover.png',
  published_at_timestamp: 1_800_000_000,
  group: 'news',
  likes_count: 3,
  comments_count: 2,
  is_game: false,
  author_name: 'Vantorix',
  ...facts,
});

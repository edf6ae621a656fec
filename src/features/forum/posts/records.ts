import type { PagingMeta } from '@/core/location/records';

/** What a post is about. Each has its own page in the forum. */
export type PostGroup =
  | 'news'
  | 'knowledge'
  | 'blog'
  | 'announcement'
  | 'discussion'
  | 'game'
  | 'fendara'
  | 'artuvo'
  | 'go-solvira'
  | 'go-spin-to-win'
  | 'distributor';

/** A post of the forum, as lists have it. */
export interface ForumPost {
  id: number;
  /** Its name in its address. */
  slug: string;
  title: string;
  description: string;
  cover_image_url: string;
  published_at_timestamp: number;
  group: PostGroup;
  likes_count: number;
  comments_count: number;
  is_game: boolean;
  /** Empty, or "Vantorix", for the operator's own posts. */
  author_name: string;
}

/** A post as its own page has it. */
export interface WholePost extends ForumPost {
  /** Markdown. A tweet or a form stands in it as `<div data-tweet='1' data-url='…'>` or `<div data-typeform='1' …>`. */
  content: string;
  category_name: string;
  /** What search engines read, as JSON text. */
  json_ld: string;
  /** Where the post has moved to; empty when it has not. */
  redirect_post_url: string;
  related_posts: ForumPost[];
}

/** Posts that are read one after the other. */
export interface PostSeries {
  id: number;
  slug: string;
  name: string;
  image_url: string;
  published_posts_count: number;
}

export interface PostsPage {
  posts: ForumPost[];
  meta: PagingMeta;
}

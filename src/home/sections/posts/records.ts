/** A post of the forum, as lists have it. */
export interface ForumPost {
  id: number;
  /** Its name in its address. */
  slug: string;
  title: string;
  description: string;
  cover_image_url: string;
  published_at_timestamp: number;
  group: string;
  likes_count: number;
  comments_count: number;
  is_game: boolean;
  /** Empty, or "Vantorix", for the operator's own posts. */
  author_name: string;
}

export interface PostsMeta {
  next_page: number | null;
  total_items: number;
}

export interface PostsAnswer {
  posts: ForumPost[];
  meta: PostsMeta;
}

export interface PostsRequest {
  /** "all" is every group together. */
  group?: string;
  page?: number;
  perPage?: number;
  /** Begins the list anew. */
  initial?: boolean;
  isMobileHomePageSection?: boolean;
}

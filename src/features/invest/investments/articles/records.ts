import type { PagingMeta } from '@/core/location/records';

/** What somebody else wrote about coins. */
export interface CoinArticle {
  id: number;
  title: string;
  summary: string;
  /** Where the whole article stands. */
  url: string;
  image_url?: string | null;
  /** Who published it. */
  source: string;
  /** Unix seconds; 0 when nobody knows. */
  published_at_timestamp?: number;
  /** The coins that it is about, in lower case. */
  coin_currencies?: string[];
}

export interface CoinArticlePage {
  coin_articles: CoinArticle[];
  meta: PagingMeta;
}

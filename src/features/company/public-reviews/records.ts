/** A site on which people review us. */
export type ReviewSource =
  'facebook' | 'cryptocompare' | 'trustpilot' | 'appstore' | 'appstore_vn' | 'appstore_ng' | 'appstore_za';

export interface PublicReview {
  review_url: string;
  /** Unix seconds. */
  published_at_timestamp?: number;
  author_name: string;
  source: ReviewSource;
  /** 0 to 100. */
  score: number;
  title?: string;
  content: string;
}

export interface SourceStatistics {
  /** 0 to 100. */
  avg_score: number;
  total_items: number;
  company_page_url: string;
}

/** What the sites count, by site. Some tell only a part. */
export type ReviewMeta = Partial<Record<string, Partial<SourceStatistics>>>;

export interface PublicReviewList {
  public_reviews: PublicReview[];
  meta: ReviewMeta;
}

/** A picture that leads to something worth knowing. */
export interface ProductBannerRecord {
  id: number;
  title: string;
  image_url: string;
  /** A page of ours, or of anybody else. */
  link: string;
}

/** Whom or what a banner stands beside. */
export type Product = 'referrer' | 'referee' | 'express' | 'swap';

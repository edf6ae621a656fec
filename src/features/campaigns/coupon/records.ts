/** A page on which people use the code of a coupon. */
export interface CouponCampaign {
  id: number;
  slug: string;
  name: string;
  image_url: string;
  /** Markdown. */
  rules: string;
  video_url?: string | null;
  /** ISO 8601. */
  end_date: string;
}

export interface CouponRedemption {
  coupon_campaign_id: number;
  code: string;
}

export interface CouponAnswer {
  success: boolean;
  /** Why not, in words. */
  error?: string;
}

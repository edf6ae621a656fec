/** What somebody wrote for the forum. */
export interface Article {
  /** Whose readers it is for. */
  country_code: string;
  title: string;
  description: string;
  /** Markdown. */
  content: string;
  cover_image_url: string;
}

/** Where the device keeps an article that isn't sent yet. It goes when its author logs out. */
export const POST_DRAFT = 'post:draft';

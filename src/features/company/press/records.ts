/** An article about the operator, on the site of whoever published it. */
export interface PressRecord {
  id: number;
  link: string;
  title: string;
  summary: string;
  /** An ISO date, or "". */
  published_date: string;
  /** Anything but nothing: the article has a picture. */
  attachment?: unknown;
  /** The publisher's logo. */
  attachment_thumb_url?: string;
  attachment_full_url?: string;
}

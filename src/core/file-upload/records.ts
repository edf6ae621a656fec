/** What the server says about a file that it took. */
export interface UploadAnswer {
  filename: string;
  attachment_url?: string;
  attachment_full_url?: string;
  attachment_thumb_url?: string;
}

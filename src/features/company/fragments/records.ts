/** Something that the operator writes for one place of the app, in each language. */
export interface FragmentRecord {
  identifier: string;
  language: string;
  title: string;
  description: string;
  /** Address of the picture for links to the page. */
  seo_image: string;
  body_html: string;
}

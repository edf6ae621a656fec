/** A game, or a campaign that is like one. */
export interface GamehubItem {
  id: number;
  title: string;
  description: string;
  cover_image_url: string;
  /** A web address, or a page of the app such as `root.gameInApp.home({"game":"quobaria"})`. */
  path: string;
  /** ISO 8601. */
  start_date: string;
  end_date: string;
  /** The store of iPhones doesn't want it in the app. */
  hide_on_ios: boolean;
}

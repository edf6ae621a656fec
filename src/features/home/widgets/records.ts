/** What the operator can advertise on the home page. */
export type ProductWidgetId =
  | 'homepage_widget_lending'
  | 'homepage_widget_gamehub'
  | 'homepage_widget_landing'
  | 'homepage_widget_swap'
  | 'homepage_pool_list'
  | 'homepage_artuvo_launchpad'
  | 'homepage_reward_center'
  | 'homepage_recurring_buy'
  | 'homepage_widget_express'
  | 'homepage_widget_buy_sell_usd'
  | 'homepage_widget_gift_card'
  | 'homepage_promoted_trading'
  | 'homepage_promoted_earn';

export interface ProductWidgetItem {
  identifier: ProductWidgetId;
  title?: string;
  sub_title?: string;
}

export type Weekday = 'sunday' | 'monday' | 'tuesday' | 'wednesday' | 'thursday' | 'friday' | 'saturday';

export interface ProductWidgetData {
  /** The operator's own words. While the list is empty, the app has its own. */
  content: ProductWidgetItem[];
  /** For each weekday the text of a record: "08:00-12:00" in UTC → what is advertised in these hours. */
  schedule: { schedule: Partial<Record<Weekday, string>> };
}

/** What the operator tells people of one country. */
export interface CountryPage {
  hero_head: string;
  hero_desc: string;
  /** "btc" */
  coin_currency: string;
  /** "ZAR" */
  local_fiat: string;
  converter_head: string;
  converter_desc: string;
  reasons_head: string;
  reasons_desc: string;
  reasons: { image_url: string; title: string; content: string }[];
  questions_head: string;
  questions_desc: string;
  questions: { title: string; content: string }[];
  register_head: string;
  register_label: string;
  about_detail: string;
  about_growth: string;
}

export interface CountryPageAnswer {
  page: CountryPage;
  /** That have such a page too. */
  countries: { country_name: string; country_code: string }[];
  /** How people there pay for coins, by the names that offers use. */
  buy_prefixes: { name: string }[];
}

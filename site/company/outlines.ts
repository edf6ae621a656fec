/*
 * Holds a table that leads from the part of an address after the country to the keys of the texts
 * on that page. `firstPage` looks an address up here and has the keys put into the reader's
 * language. `fileForCrawlers` lists the table's addresses for search engines, so a new entry
 * brings a page and a place in the sitemaps at once. `company.test.ts` walks through it too and
 * wants a title, a description and some text for each.
 */
import type { PageKind } from '@/features/company/structuredData';
import type { company } from '@/words/en/company';
import type { navigation } from '@/words/en/navigation';

/**
 * Just the types of the English texts are taken, so a misspelt key fails the type check and no
 * words are loaded from here.
 */
type TextKey = keyof typeof company | keyof typeof navigation;

interface Outline {
  /**
   * Passed to `structuredData`, for the JSON-LD of the page.
   */
  kind: PageKind;
  title: TextKey;
  /** Headings with what stands below them; either may be missing. */
  parts?: [heading: TextKey | '', text?: TextKey][];
  look?: 'dark';
}

/** What the pages about the company say, by their addresses. */
export const outlines: Record<string, Outline> = {
  '/about': {
    kind: 'AboutPage',
    title: 'cano_title_root_about',
    parts: [['canoTitle', 'vantorixDetail'], ['', 'vantorixGrowth'], ['about_contact']],
  },
  '/about-us': {
    kind: 'AboutPage',
    look: 'dark',
    title: 'about_us_title',
    parts: [
      ['', 'about_us_text'],
      ['about_us_between_title', 'about_us_between_text'],
      ['value_clear', 'value_clear_text'],
      ['value_fair', 'value_fair_text'],
      ['value_careful', 'value_careful_text'],
      ['value_near', 'value_near_text'],
      ['about_us_fees_title', 'about_us_fees_text'],
      ['about_us_rules_title', 'about_us_rules_text'],
    ],
  },
  '/products': {
    kind: 'CollectionPage',
    title: 'vantorix_products',
    parts: [
      ['product_market_title', 'product_market_text'],
      ['swap', 'swap_product_description'],
      ['liquidity', 'liquidity_product_description'],
      ['borrow_and_lend_crypto_in_a_second', 'lending_product_description'],
      ['wallet', 'wallet_product_description'],
    ],
  },
  '/press': { kind: 'CollectionPage', title: 'canoTitleMedia' },
  '/partners': {
    kind: 'ContactPage',
    title: 'cano_title_root_partners',
    parts: [['', 'partners_intro']],
  },
  '/contact-us': {
    kind: 'ContactPage',
    title: 'contact_us',
    parts: [['', 'love_to_hear_from_you']],
  },
  '/escrow_service': {
    kind: 'WebPage',
    title: 'main_title_escrowService',
    parts: [
      ['', 'escrow_intro'],
      ['escrow_lock', 'escrow_lock_text'],
      ['escrow_pay', 'escrow_pay_text'],
      ['escrow_release', 'escrow_release_text'],
      ['escrow_unpaid', 'escrow_unpaid_text'],
      ['escrow_unreleased', 'escrow_unreleased_text'],
      ['escrow_limits', 'escrow_limits_text'],
    ],
  },
  '/mobile_apps': {
    kind: 'WebPage',
    title: 'cano_title_root_apps_download',
    parts: [['vantorix_apps', 'trade_anytime_anywhere']],
  },
  '/anti-money-laundering-policy': {
    kind: 'WebPage',
    title: 'Anti-Money Laundering (AML) Policy',
  },
};

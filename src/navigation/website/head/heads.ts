/*
 * Gathers the head texts of the route states in one table, from which `pageHead` takes the entry
 * for a place's type. Being in the table matters in itself: a state without an entry gets
 * `noindex` and no canonical address, so even an empty `{}` changes the result. Values that depend
 * on the market are functions, and are worked out when a head is asked for.
 */
import { SERVER_ENV } from '@/core/env/globals';
import type { HeadTexts } from '@/core/location/records';
import type { RouteState } from '../../routes';
import { companyHeads, named } from './companyHeads';
import { forumHeads } from './forumHeads';
import { landingHead } from './landingHead';
import { searchText, splitKeywords } from './searchTexts';

const here = () => SERVER_ENV.current_country ?? '';
/**
 * Returns a function, so that the market is looked up for each head and not once when the module
 * loads.
 */
const forVietnam = (own: string, others: string) => () => splitKeywords(here() === 'vn' ? own : others);

/** What search engines and link previews are told, where a page says more than its title. */
export const heads: Partial<Record<RouteState, HeadTexts>> = {
  'root.landing': landingHead,
  'root.landing.calculator': {
    ...landingHead,
    // With the currency VND for vn this gives `/calculator/vn/vnd`, whatever the opened pathname
    // says.
    dynamicCanonical: ({ country }) =>
      `/calculator/${country}/${SERVER_ENV.country_currencies?.[String(country)]?.toLowerCase()}`,
  },
  // The market speaks for its offers.
  'root.offerDetails': {
    ...landingHead,
    // Built from the payload, so an offer opened under another area or with an outdated name still
    // leads to one address.
    dynamicCanonical: ({ mode, country, id, canonical }) =>
      `/${mode}/${country}/offers/${id}-${encodeURIComponent(String(canonical))}`,
  },
  // Whoever is invited reads what this is, not that they have to log in.
  'root.login_referral_join': landingHead,
  'root.login': {},
  'root.fees': {},
  'root.policy_default': { dynamicCanonical: ({ country }) => `/home/${country}/policy` },
  'root.policy_merchants': { dynamicCanonical: ({ country }) => `/home/${country}/policy` },
  'root.policy': { dynamicCanonical: ({ country, page }) => `/home/${country}/policy-${page}` },
  ...companyHeads,
  'root.careerDetails': {},
  'root.introduceKovra': { ...named('kovra_ref_link'), image: '/KOVRA_promo_article_EN.png' },
  ...forumHeads,
  'root.swapForm': {
    // Nigeria finds `swap.ng.title` and shows it as it stands. Vietnam has no such title and gets
    // the translation, as does a reader whose language is not the market's own.
    seoTitle: translate => searchText(`swap.${here()}.title`) ?? translate('cano_title_swap_landing'),
    description: translate => searchText(`swap.${here()}.description`) ?? translate('cano_desc_swap_landing'),
    keywords: () => splitKeywords(searchText(`swap.${here()}.keywords`) ?? searchText('swap.en.keywords')),
    // Every pair has the same texts.
    dynamicCanonical: ({ country }) => `/swap/${country}`,
    // Just these two markets have their own picture file; adding a country to the list needs a
    // file of that name.
    image: () => `/vantorix-cover-swap-${['vn', 'za'].includes(here()) ? here() : 'world'}.jpg`,
  },
  'root.vantorixExpress.home': {
    ...named('root_quick_buy_sell'),
    dynamicCanonical: ({ country }) => `/quick-buy-sell/${country}`,
    keywords: forVietnam('mua bán nhanh, vantorix, tiền mã hóa, bitcoin', 'quick buy sell'),
  },
  'root.artuvo.projects': {
    ...named('artuvo'),
    keywords: forVietnam(
      'Artuvo, đầu tư phim, đầu tư dự án sáng tạo',
      'Artuvo, film investment, movie investment, investing in creative projects',
    ),
  },
  'root.gamehub.items': {
    ...named('gamehub'),
    keywords: forVietnam(
      'Chơi game kiếm tiền, Game tiền điện tử, play to earn, chơi game kiếm tiền',
      'Play to earn, P2E, crypto game, learn cryptocurrency trading, earn free crypto, make money online',
    ),
    image: () => `/vantorix-cover-gamehub-${here() === 'vn' ? 'vn' : 'en'}.jpg`,
  },
  'root.gamehub.preview': {
    robots: 'noindex',
    // `noindex` set here does not end `pageHead` early as a closed page does, so the preview still
    // gets a canonical address.
    dynamicCanonical: ({ country, id }) => `/home/${country}/gamehub/${id}`,
  },
};

import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';

type Addresses = 'mining_rules_urls' | 'challenge_rules_urls';

/** What is written in two languages only reads English everywhere else. */
const addressOf = (article: Addresses, locale = 'en') => {
  const addresses = SERVER_ENV[article];
  return addresses?.[locale] ?? addresses?.en ?? '';
};

/** The rules of mining together, on the operator's site. */
export const calculateRuleUrl = (locale?: string) => addressOf('mining_rules_urls', locale);
/** Those of the challenge. Its prizes stand in the same article. */
export const calculateLinkPrizeDetail = (locale?: string) => addressOf('challenge_rules_urls', locale);

const picturesOf: Record<string, string> = { vi: 'VI', es: 'ES' };

/** What is seen of the page where somebody shares it. */
export const calculateSharedImage = (locale = '') =>
  `${COIN_CURRENCY_CONFIG.domain}/KOVRA_promo_article_${picturesOf[locale] ?? 'EN'}.png`;

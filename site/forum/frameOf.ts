import type { Reader } from '../visit';

/** What stands around a post and a list of them: the ways to the other pages, and to what the exchange is for. */
export const frameOf = ({ market, currency, language, say }: Reader) => ({
  language,
  forum: say('forum'),
  homeAddress: `/home/${market}`,
  forumAddress: `/forum/${market}`,
  marketAddress: `/btc/${market}`,
  buy: say('market_buy', { coinName: 'Bitcoin', currency }),
});

import type { Reader } from '../visit';

/** What stands around a post and a list of them: the ways to the other pages, and to what the exchange is for. */
export const frameOf = ({ country, currency, language, said }: Reader) => ({
  language,
  forum: said('Forum', 'Diễn đàn'),
  homeAddress: `/home/${country}`,
  forumAddress: `/forum/${country}`,
  marketAddress: `/btc/${country}`,
  buy: said(`Buy Bitcoin with ${currency}`, `Mua Bitcoin bằng ${currency}`),
});

/** Draws for trades and payments: what somebody has won, shown on the page that is open. */
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';

export { luckyTradeFeature } from './feature';
export { luckyTrade } from './slice';

export const LuckyTradePopup = later(async () => {
  const [{ LuckyTradePopup }] = await Promise.all([import('./LuckyTradePopup'), loadWords('community')]);
  return LuckyTradePopup;
}, null);

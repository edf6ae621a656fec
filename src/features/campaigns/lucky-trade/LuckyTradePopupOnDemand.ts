import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';

/** Most payments win nothing: the popup comes with the first gift. */
export const LuckyTradePopup = later(async () => {
  const [{ LuckyTradePopup }] = await Promise.all([import('./LuckyTradePopup'), loadWords('rewardsGifts')]);
  return LuckyTradePopup;
}, null);

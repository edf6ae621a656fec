import { isFiatCurrencyType } from '@/core/amounts';
import type { TextKey } from '@/i18n/words';
import type { AmmOrder, OfferType } from '../records';

const words: Record<string, TextKey | undefined> = {
  filled: 'status_processed',
  pending: 'status_processing',
  executing: 'status_processing',
  verifying: 'status_processing',
  cancelled: 'status_cancelled',
};

export const getVantorixExpressStatusLocaleKey = (status?: string): TextKey => words[status ?? ''] ?? 'status_unknown';

/** Something may still happen to it. */
export const isUnfinished = ({ status }: Pick<AmmOrder, 'status'>) =>
  status !== 'filled' && status !== 'cancelled' && status !== 'rejected';

export const typeOfOrder = ({ source_coin }: Pick<AmmOrder, 'source_coin'>): OfferType =>
  isFiatCurrencyType(source_coin) ? 'buy' : 'sell';

/** How often a page asks how orders stand that are under way, in ms. */
export const LOOK_AGAIN = 30_000;

import { isFiatToken } from '@/core/amounts';
import { isPublishedFeature } from '@/core/env';
import { useCurrentUser } from '@/core/session';

/** Whether the user writes offers for this coin in three steps. Tokens of money need one page alone. */
export function useHasSteps(coin?: string) {
  const user = useCurrentUser();
  return !isFiatToken(coin) && isPublishedFeature('multiple_fiat_currencies_supported_offer_forms', user);
}

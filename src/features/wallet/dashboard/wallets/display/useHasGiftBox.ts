import { useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { selectGiftBoxCoinCurrency } from '@/core/session';
import { host } from '@/platform/host';
import { isWeb } from '@/platform/target';

/** Whether a reward stands beside this balance. Phones have another place for it. */
export function useHasGiftBox(currency: string) {
  const isShown = useServerEnv('show_gift_box_on_wallet_page');
  const coin = useSelector(selectGiftBoxCoinCurrency);
  return Boolean(isShown && coin === currency && isWeb && !host.MOBILE_WEB);
}

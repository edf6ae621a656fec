import { useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { selectGiftBoxCoinCurrency } from '@/core/session';
import { host } from '@/platform/host';
import { isWeb } from '@/platform/target';
import { useSmScreen } from '@/ui/kit/config/screens';

/** Whether a reward stands beside this balance. On phones it doesn't, whether in the app or on the website. */
export function useHasGiftBox(currency: string) {
  const isShown = useServerEnv('show_gift_box_on_wallet_page');
  const coin = useSelector(selectGiftBoxCoinCurrency);
  const isWide = useSmScreen();
  return Boolean(isShown && coin === currency && isWeb && isWide && !host.MOBILE_WEB);
}

/*
 * Tells a signed-in user how much USDT they have, and blocks the surrounding Formik form while
 * `needed` is more than that. The shortfall is worked out once, as `fault`, and serves both as the
 * validation error and as the red text, which comes with a link to get more.
 */
import { useField } from 'formik';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useAvailableCoinBalance, useCurrentUserId } from '@/core/accounts';
import { type Amount, formatCoinAmount } from '@/core/amounts';
import { useIsLoggedIn } from '@/core/session';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { selectHasAvailableBalancesToSwapNFT } from './selectHasAvailableBalancesToSwapNFT';

/**
 * Where the link leads if the user has something to swap and the swap screen is built. Otherwise
 * it leads to the wallets.
 */
const SWAP = { type: 'root.swapForm', payload: { mode: 'swap', currency: 'btc', destinationCurrency: 'usdt' } };
const WALLETS = { type: 'root.dashboard.wallets' };

/** What there is to pay with. The form around it waits as long as that is too little. */
export function UsdtAtHand({ needed }: { needed: Amount | undefined }) {
  const t = useArtuvoTranslate();
  const owned = useAvailableCoinBalance('usdt');
  const userId = useCurrentUserId();
  const canSwap = useSelector((state: RootState) => selectHasAvailableBalancesToSwapNFT(state, userId));
  const isLoggedIn = useIsLoggedIn();
  // An unknown amount becomes NaN, and no comparison with NaN is true, so there is no fault until
  // both are known. With 100 owned, 100 needed is fine and 120 is not.
  const fault = isLoggedIn && Number(needed) > Number(owned) ? t('project.market.not-enough-usdt') : undefined;
  // No input belongs to this field. It is registered for its validator alone, and before the early
  // return below, since hooks must run on every render.
  useField({ name: 'usdt', validate: () => fault });
  if (!isLoggedIn || owned === undefined) return null;
  return (
    <View style={{ gap: 4 }}>
      <VText color="text500">
        {translate('quick_you_have', { amount: formatCoinAmount(owned, 'usdt', { unitFormat: 'unit' }) })}
      </VText>
      {fault && (
        <VText color="red500" testID="not-enough-usdt">
          {fault}{' '}
          <RootLink to={canSwap && isBuilt('root.swapForm') ? SWAP : WALLETS}>{t('project.market.get-usdt')}</RootLink>
        </VText>
      )}
    </View>
  );
}

/*
 * Shows the smallest withdrawals of a coin and, when there is a quota, what may still leave today.
 * Minimums come from one table, keyed by coin alone or by coin and network, and the choice of
 * networks decides which keys are read. The dialog merely informs: its one button and its closing
 * both call onClose.
 */
import { useSelector } from 'react-redux';
import { selectDailyRemainingQuota } from '@/core/accounts';
import { type Amount, displayCurrency, formatCoinAmount, formatFiatAmount, getMinWithdrawals } from '@/core/amounts';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { chainAndLayerName, layersOf } from '../../../dashboard/networks';

interface Props {
  onClose(): void;
  coinCurrency: string;
  /**
   * Null means that none is chosen, and then each network of the coin gets a row.
   */
  selectedCoinLayer: string | null;
}

/** The least that can be sent to an address, by the chosen network or by each, and the most that can leave today. */
export function CoinWithdrawalLimitsDialog({ onClose, coinCurrency: coin, selectedCoinLayer }: Props) {
  // The quota has its own currency and is formatted as fiat, unlike the minimums, which are in the
  // coin.
  const quota = useSelector((state: RootState) => selectDailyRemainingQuota(state, coin));
  const least = getMinWithdrawals();
  // The default covers a key that is missing from the table: undefined becomes 0.
  const amountText = (amount: Amount = 0) =>
    formatCoinAmount(amount, coin, { unitFormat: 'unit', stripInsignificantZeros: true });
  // For usdt with tron chosen, the one row reads the key "usdt_tron". A coin without networks
  // gives an empty list, and a single row then reads the key of the coin itself.
  const networks = selectedCoinLayer ? [selectedCoinLayer] : layersOf(coin);
  return (
    <ConfirmDialog
      isOpened
      modalSize="sm"
      title={translate('withdrawal_limits')}
      body={
        <>
          <VText>{translate('withdrawal_limits_text')}</VText>
          <Facts>
            {networks.length === 0 && <Fact label={displayCurrency(coin)}>{amountText(least[coin])}</Fact>}
            {networks.map(network => (
              <Fact key={network} label={chainAndLayerName(network) || network.toUpperCase()}>
                {amountText(least[`${coin}_${network}`])}
              </Fact>
            ))}
            {quota && (
              <Fact label={translate('withdrawal_left_today')}>
                {formatFiatAmount(quota.amount, quota.currency, { unitFormat: 'unit' })}
              </Fact>
            )}
          </Facts>
        </>
      }
      hideCancelButton
      backdropClose
      confirmText={translate('i_got_it')}
      onConfirm={onClose}
      onClose={onClose}
    />
  );
}

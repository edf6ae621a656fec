/*
 * Lists the least amounts that can be withdrawn in a dialog with a single button, which closes it
 * just as the backdrop does. The amounts come from one table that is keyed by coin, or by coin and
 * network. A chosen network narrows the list to one row.
 */
import { type Amount, displayCurrency, formatCoinAmount, getMinWithdrawals } from '@/core/amounts';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/components/ConfirmDialog';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { chainAndLayerName, layersOf } from '../../../dashboard/networks';

interface Props {
  isOpened: boolean;
  onClose(): void;
  coinCurrency: string;
  selectedCoinLayer: string | null;
}

/** The least that can be sent to an address, by the chosen network or by each. */
export function CoinWithdrawalLimitsDialog({ isOpened, onClose, coinCurrency: coin, selectedCoinLayer }: Props) {
  // Keys join coin and network with an underscore: coin "abc" on network "xyz" is read at
  // "abc_xyz".
  const least = getMinWithdrawals();
  // An entry that is not in the table is shown as 0.
  const amountText = (amount: Amount = 0) =>
    formatCoinAmount(amount, coin, { unitFormat: 'unit', stripInsignificantZeros: true });
  // With no network chosen each of the coin's networks gets a row. A coin without networks leaves
  // this empty, and a single row is read by the coin alone.
  const networks = selectedCoinLayer ? [selectedCoinLayer] : layersOf(coin);
  return (
    <ConfirmDialog
      isOpened={isOpened}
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

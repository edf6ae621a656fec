/*
 * Leads a user whose wallet holds too little to a deposit. A buyer lacks money and chooses a bank,
 * after which the deposit starts with the order's details attached; a seller lacks coins and is
 * sent to the wallet page.
 */
import { useServerEnv } from '@/core/env';
import { useStateGo } from '@/core/location';
import { amountToDeposit } from '@/features/wallet/coin/networks';
import { useDepositFor } from '@/features/wallet/fiat/deposit';
import { SelectBankOnDemand } from '@/features/wallet/fiat/select-bank';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VText } from '@/ui/kit/VText';
import { inFull } from '../../amounts';
import { useArrival } from '../useArrival';
import { useExpressTrade } from '../VantorixExpressContext';

/** The wallet holds less than is to be given. */
export const DepositFirst = ({ onClose }: { onClose(): void }) =>
  useExpressTrade().offerType === 'buy' ? <DepositMoney onClose={onClose} /> : <DepositCoins onClose={onClose} />;

/** Only what is missing is deposited. From the deposit the user comes back to their order. */
function DepositMoney({ onClose }: { onClose(): void }) {
  const countryCode = useServerEnv('current_country', '');
  // Mind the names: the trade's amount becomes source_amount, and amount is now what is missing.
  // If 700 of 1000 are missing, 700 are deposited, while 1000 travels along in sourceData as the
  // amount of the order.
  const { fiat: currency, coin, amount: source_amount, missing: amount } = useExpressTrade();
  const deposit = useDepositFor();
  return (
    <SelectBankOnDemand
      isOpened
      closeModal={onClose}
      fromSource="AmmSwap"
      fiatAmount={amount}
      {...{ countryCode, currency }}
      handleMethodSelected={method => {
        // NextStep's onClose ends the look at the order, so the bank choice is told to close
        // before the deposit starts.
        onClose();
        deposit({
          currency,
          amount,
          method,
          source: 'vantorix_express',
          sourceData: { destination_coin: coin, source_amount },
        });
      }}
    />
  );
}

function DepositCoins({ onClose }: { onClose(): void }) {
  const stateGo = useStateGo();
  // The wallet page is given the coin but not the amount, so this dialog is where the user reads
  // how much to deposit. That figure goes through amountToDeposit and may therefore differ from
  // what is missing.
  const { coin: currency, fiat, quote, missing } = useExpressTrade();
  const { left } = useArrival(quote);
  return (
    <ConfirmDialog
      isOpened
      modalSize="md"
      title={translate('deposit')}
      body={
        <>
          <VText type="d4">{inFull(amountToDeposit(missing, currency), currency)}</VText>
          <VText>{translate('qbs_deposit_to_complete_sell_order', { fiat_amount: inFull(left, fiat) })}</VText>
        </>
      }
      cancelText={translate('cancel')}
      confirmText={translate('deposit')}
      onConfirm={() => stateGo({ type: 'root.dashboard.wallets', payload: { currency, action: 'deposit' } })}
      onClose={onClose}
    />
  );
}

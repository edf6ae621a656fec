/*
 * Offers a trade with the liquidity pools and leads it from the first press to an order or a
 * deposit. usePoolQuote prices the typed amount, and its result feeds the row, the dialogs and
 * both hooks for ordering and depositing. The step held by usePoolOrder says which dialog is open,
 * so there is at most one at a time. Accepting a deposit goes through that hook, and the method
 * picked in the bank dialog goes to usePoolDeposit.
 */
import { formatCoinAmount, formatFiatAmount, toLowerCase, toUpperCase } from '@/core/amounts';
import { useAfterTaxHere } from '@/features/swap/quote';
import { loadWords } from '@/i18n';
import { popupOnDemand } from '@/ui/base/popupOnDemand';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { AskToDepositDialog } from '../dialogs/AskToDepositDialog';
import type { QuickTradeProps } from '../records';
import { AmmSwapOfferItem } from './AmmSwapOfferItem';
import { ConfirmQuickTradeWithAmmSwapDialog } from './ConfirmQuickTradeWithAmmSwapDialog';
import { usePoolDeposit } from './usePoolDeposit';
import { usePoolOrder } from './usePoolOrder';
import { type OfferedQuote, usePoolQuote } from './usePoolQuote';

/**
 * The dialog and its words load together, so it does not appear before its translations are there.
 */
const SelectBankDialog = popupOnDemand(async () => {
  const [{ SelectBankDialog }] = await Promise.all([
    import('@/features/wallet/fiat/deposit-method'),
    loadWords('wallet'),
  ]);
  return SelectBankDialog;
});

/** The exchange's own offer for the amount, out of its liquidity pools and paid through the wallet. */
export function AmmSwapOffer(props: QuickTradeProps) {
  // The result has three forms: 'arriving' shows a placeholder, nothing shows nothing, and a quote
  // mounts Offer. Offer can therefore count on a quote, and its dialogs leave the screen with it
  // if the quote goes.
  const offered = usePoolQuote(props);
  if (offered === 'arriving') return <Skeleton rows={1} rowHeight={150} />;
  return offered ? <Offer {...props} offered={offered} /> : null;
}

function Offer({ offered, ...props }: QuickTradeProps & { offered: OfferedQuote }) {
  const { type, mode } = props;
  const { fiatCurrency, quote } = offered;
  const order = usePoolOrder(props, offered);
  const deposit = usePoolDeposit(props, offered);
  // The row shows the side that was not typed: this coin amount if a fiat amount was given,
  // otherwise the fiat amount after tax.
  const formattedCoinAmount = formatCoinAmount(offered.coinAmount, mode, {
    unitFormat: 'unit',
    stripInsignificantZeros: true,
  });
  // Who sells coins gets what the country's tax leaves.
  const { left } = useAfterTaxHere({
    sourceCoin: toLowerCase(type === 'sell' ? mode : fiatCurrency),
    destinationCoin: toLowerCase(fiatCurrency),
    destinationAmount: offered.fiatAmount,
  });
  const formattedFiatAmount = formatFiatAmount(left, fiatCurrency, { unitFormat: 'unit' });
  return (
    <>
      <AmmSwapOfferItem
        tradeType={type}
        coinCurrency={mode}
        offered={offered}
        total={props.fiatAmount ? formattedCoinAmount : formattedFiatAmount}
        isOrdering={order.isOrdering}
        onPress={order.choose}
      />
      <ConfirmQuickTradeWithAmmSwapDialog
        isOpened={order.step === 'confirm'}
        tradeType={type}
        formattedCoinAmount={formattedCoinAmount}
        formattedFiatAmount={formattedFiatAmount}
        quote={quote}
        onConfirm={order.confirm}
        onCancel={() => order.close('confirm')}
      />
      <AskToDepositDialog
        isOpened={order.step === 'askToDeposit'}
        sourceCoin={fiatCurrency}
        totalAmountFormatted={formatFiatAmount(deposit.amount, fiatCurrency, { unitFormat: 'unit' })}
        destinationCoinFormat={toUpperCase(mode)}
        onConfirm={order.acceptDeposit}
        onCancel={() => order.close('askToDeposit')}
      />
      <SelectBankDialog
        isOpened={order.step === 'bank'}
        closeModal={() => order.close('bank')}
        fiatAmount={offered.fiatAmount}
        countryCode={deposit.countryCode}
        fromSource="AmmSwap"
        handleMethodSelected={method => {
          // The bank step is closed before the deposit is ordered with the chosen method.
          order.close('bank');
          deposit.order(method);
        }}
      />
    </>
  );
}

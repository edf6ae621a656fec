/*
 * Joins the search result in the store with the dialogs that lead from a chosen offer to a trade.
 * Clicking a row calls `choice.choose`, and from then on `choice.step` decides which dialog is
 * open. `useFiatDeposit` builds on that same choice and supplies the currency, amount and handlers
 * for the deposit and bank dialogs. Dialogs and the empty-result view that are seldom needed are
 * loaded separately.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { loadWords } from '@/i18n';
import { popupOnDemand } from '@/ui/base/popupOnDemand';
import { later } from '@/ui/shared/later';
import { selectQuickTrade } from '../../offers/best-offers';
import { BestOffersList } from './best-offers/BestOffersList';
import { AskToDepositDialog } from './dialogs/AskToDepositDialog';
import { ConfirmQuickTradeDialog } from './dialogs/ConfirmQuickTradeDialog';
import { AmmSwapOffer } from './pool-offer/AmmSwapOffer';
import type { QuickTradeProps } from './records';
import { useFiatDeposit } from './useFiatDeposit';
import { useOfferChoice } from './useOfferChoice';

// What few people need comes when they do.
const NoOfferOrNothing = later(async () => {
  // The texts load together with the component, so it does not render before its words are there.
  // Only the module is destructured; the result of `loadWords` is not used.
  const [{ NoOfferOrNothing }] = await Promise.all([
    import('./best-offers/NoOfferOrNothing'),
    loadWords('verification'),
  ]);
  return NoOfferOrNothing;
}, null);
const KycRequiredDialog = popupOnDemand(async () => {
  const [{ KycRequiredDialog }] = await Promise.all([
    import('./dialogs/KycRequiredDialog'),
    loadWords('p2pOffer', 'verification'),
  ]);
  return KycRequiredDialog;
});
/**
 * The dialog belongs to the wallet feature, so the wallet's texts must come with it.
 */
const SelectBankDialog = popupOnDemand(async () => {
  const [{ SelectBankDialog }] = await Promise.all([
    import('@/features/wallet/fiat/deposit-method'),
    loadWords('wallet'),
  ]);
  return SelectBankDialog;
});

/** The best offers for an amount, and the way from one of them into a trade. */
export function QuickTradeContainer(props: QuickTradeProps) {
  const { type, mode } = props;
  // An empty id list alone does not mean that nobody takes the amount: it is also empty during a
  // first search or after a failed one. The view for no offers therefore waits until loading has
  // ended without an error.
  const search = useSelector(selectQuickTrade);
  // Each dialog compares `choice.step` with a different value, so at most one is open at a time.
  // Closing passes the dialog's own step name to `close`.
  const choice = useOfferChoice(props);
  const deposit = useFiatDeposit(props, choice);
  return (
    <View style={{ gap: 12 }}>
      <AmmSwapOffer {...props} />
      <BestOffersList {...props} search={search} onItemClick={choice.choose} />
      {!search.loading && search.error === undefined && search.offersIds.length === 0 && (
        <NoOfferOrNothing {...props} />
      )}

      <ConfirmQuickTradeDialog
        isOpened={choice.step === 'confirm'}
        tradeType={type}
        offer={choice.offer}
        message={choice.message}
        page={choice.page}
        amounts={choice.amounts}
        onConfirm={choice.confirm}
        onCancel={() => choice.close('confirm')}
      />
      <KycRequiredDialog
        isOpened={choice.step === 'verify'}
        onConfirm={choice.verify}
        closeModal={() => choice.close('verify')}
      />
      <AskToDepositDialog
        isOpened={choice.step === 'askToDeposit'}
        sourceCoin={deposit.currency}
        totalAmountFormatted={deposit.amountFormatted}
        destinationCoinFormat={mode.toUpperCase()}
        onConfirm={deposit.accept}
        onCancel={() => choice.close('askToDeposit')}
      />
      <SelectBankDialog
        isOpened={choice.step === 'bank'}
        closeModal={() => choice.close('bank')}
        fiatAmount={choice.amounts.fiat_amount}
        countryCode={deposit.countryCode}
        handleMethodSelected={deposit.order}
        fromSource="QuickTrade"
      />
    </View>
  );
}

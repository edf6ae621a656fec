/*
 * Compares the amount in the trade form with the balance of the reader's wallet and, where the
 * balance falls short, shows the difference with a button. The button leads to a deposit already
 * under way if there is one in this currency, and otherwise opens a choice of banks that starts a
 * new deposit. The outer component decides whether the reader pays from a wallet at all; the inner
 * one does the sums.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { fetchFiatAccountByCurrency } from '@/core/accounts/actions';
import { displayCurrency, formatFiatAmount, subtract, toLowerCase } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { useCurrentUser, useIsLoggedIn } from '@/core/session';
import { isOpenForDeposit } from '@/features/wallet/dashboard/networks';
import {
  selectFiatDeposit,
  selectFiatDepositIdUnderWay,
  selectIsGeneratingFiatDeposit,
  sumToDeposit,
  useDepositFor,
} from '@/features/wallet/fiat/deposit';
import { standingOfDeposit } from '@/features/wallet/fiat/deposit/records';
import { loadWords, translate } from '@/i18n';
import { popupOnDemand } from '@/ui/base/popupOnDemand';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { useAvailableBalance } from '../../best-offers/useAvailableBalance';
import { isInstant } from '../../offerKind';
import type { OpenTradeForm } from '../../open-trade-form';

/**
 * The dialog and the "wallet" words are loaded side by side, and the dialog is handed over only
 * when both are there, so it never opens without its texts.
 */
const SelectBankDialog = popupOnDemand(async () => {
  const [{ SelectBankDialog }] = await Promise.all([
    import('@/features/wallet/fiat/deposit-method'),
    loadWords('wallet'),
  ]);
  return SelectBankDialog;
});

/** Says to somebody who pays from their wallet that there is too little in it, and leads to a deposit of the rest. */
export function MissingMoney({ form }: { form: OpenTradeForm }) {
  const paysFromWallet = useIsLoggedIn() && isInstant(form.offer);
  // An amount that the offer doesn't take has to be changed first.
  return paysFromWallet && !form.isOutOfBound && <Shortage form={form} />;
}

/**
 * A component of its own so that its hooks, and the request for the account, run only for somebody
 * who pays from a wallet.
 */
function Shortage({ form: { offer, fiatAmount } }: { form: OpenTradeForm }) {
  const { currency, country_code: countryCode } = offer;
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const user = useCurrentUser();
  const { balance } = useAvailableBalance(currency);
  const generating = useSelector(selectIsGeneratingFiatDeposit);
  const last = useSelector(selectFiatDepositIdUnderWay);
  // While the record isn't known, ordered is empty and the deposit under way still counts as one
  // for this currency.
  const ordered = useSelector(selectFiatDeposit(last));
  // One of other money brings nothing into this wallet.
  const underWay = ordered?.currency && toLowerCase(ordered.currency) !== toLowerCase(currency) ? undefined : last;
  // Whoever has paid has nothing to finish: they only wait for it.
  const isPaid = ordered && !['pending', 'ready'].includes(standingOfDeposit(ordered));
  const deposit = useDepositFor();
  const [isChoosing, setChoosing] = useState(false);
  useEffect(() => void dispatch(fetchFiatAccountByCurrency({ currency })), [dispatch, currency]);

  // An unknown balance counts as nothing missing, so no note appears before the balance is there.
  // With 500 to pay and 300 in the wallet, 200 is missing. The negated test below also stops at
  // NaN, which "missing <= 0" would let through.
  const missing = balance === undefined ? 0 : subtract(fiatAmount, balance);
  if (!(missing > 0)) return null;

  // An order of 100 where 200 is needed isn't enough, so the button then says "view_detail". An
  // order without a fiat_amount gives NaN, which is never less, and so passes as enough.
  const toDeposit = sumToDeposit(missing, countryCode, { fiatCurrency: toLowerCase(currency), currentUser: user });
  // Finishing one that was ordered for less isn't all there is to do.
  const isEnough = !(Number(ordered?.fiat_amount) < toDeposit);
  const money = (amount: number) => ({
    amount: formatFiatAmount(amount, currency),
    currency: displayCurrency(currency),
  });
  // With no deposit under way and a currency that isn't open for deposits, the note stands without
  // a button.
  return (
    <Box padding="3x" backgroundColor="yellow50" style={styles.note}>
      <VText>{translate('offer_wallet_lacks_money', money(missing))}</VText>
      {(underWay || isOpenForDeposit(currency)) && (
        <Button
          fullWidth
          type="light"
          size="small"
          testID="deposit-missing-money"
          loading={generating}
          title={
            underWay
              ? translate(isPaid || !isEnough ? 'view_detail' : 'offer_finish_deposit')
              : translate('offer_deposit_money', money(toDeposit))
          }
          onPress={() =>
            underWay ? stateGo({ type: 'root.fiatDepositDetails', payload: { id: underWay } }) : setChoosing(true)
          }
        />
      )}
      <SelectBankDialog
        isOpened={isChoosing}
        closeModal={() => setChoosing(false)}
        fiatAmount={missing}
        countryCode={countryCode}
        handleMethodSelected={method => {
          // The choice is closed before the deposit starts. What is passed on is the missing sum,
          // not toDeposit, which only labels the button and measures an earlier order.
          setChoosing(false);
          deposit({ currency: toLowerCase(currency), amount: missing, country: countryCode, method });
        }}
        fromSource="OfferDetail"
      />
    </Box>
  );
}

const styles = StyleSheet.create({ note: { gap: 12 } });

/*
 * Draws the form for one step: amount field, shortcuts, expected changes, button, loan risk and
 * the state of the last request. The amount belongs to the parent; typing and shortcuts both
 * report through onAmountChange. Only an amount that the button would accept reaches the
 * forecasts. The hints between them depend on the step, on whether there is a loan and on which
 * figures are known.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { exactly } from '@/core/amounts/decimals';
import { useIsLoggedIn } from '@/core/session';
import { beforeValue, translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { AvailableBalanceView, CoinInputContainer, DepositPrompt, inCoin } from '../../coin-input';
import { useLendingAssetListMap } from '..';
import { LoanRisk } from '../health';
import { positionAfter } from '../maths';
import type { LendingType } from '../records';
import { availableLine } from './availableLine';
import { Changes } from './Changes';
import { ChooseCoin } from './ChooseCoin';
import { calculateFormattedAmount } from './calculations';
import { InformationNotify } from './InformationNotify';
import type { Limits } from './useLimits';
import { useOtherCoin } from './useOtherCoin';
import { WithdrawalWarning } from './WithdrawalWarning';

interface Props {
  currency: string;
  lendingType: LendingType;
  limits: Limits;
  amount: string;
  isSubmitted: boolean;
  submitButtonText: string;
  /**
   * Also silences the forecasts: while it is true, Changes gets an empty amount and LoanRisk no
   * position afterwards.
   */
  isDisableButton: boolean;
  onAmountChange(text: string): void;
  onSubmit(): void;
}

/**
 * The rest object gathers isSubmitted, submitButtonText, isDisableButton and onSubmit, so a prop
 * added to Props lands in it unless it is named here.
 */
export function LendingTabView({ currency, lendingType, limits, amount, onAmountChange, ...button }: Props) {
  const isLoggedIn = useIsLoggedIn();
  const coins = Object.keys(useLendingAssetListMap());
  const chooseCoin = useOtherCoin();
  const [isChoosing, setChoosing] = useState(false);
  // With 30 in the wallet and a debt of 80, repaying shows the deposit prompt. It waits for
  // isKnown.supply, or a balance not loaded yet would read as a lack of money.
  const { position, digits, availableBalance, borrowedAmount } = limits;
  const { label, base } = availableLine(lendingType, limits);
  // No borrows and an empty list both count as no loan. LoanRisk below asks for the list itself as
  // well, since the borrow step shows it even without a loan.
  const hasLoan = !!position.borrows?.length;
  // What cannot be sent never comes about: it would frighten somebody for nothing, or promise them a free limit.
  const sendable = button.isDisableButton ? '' : amount;
  // Undefined leaves LoanRisk with the present position alone.
  const after = sendable ? positionAfter(position, { lending_type: lendingType, currency, amount }) : undefined;
  return (
    <View style={styles.form}>
      <View style={styles.amount}>
        <CoinInputContainer
          name="amount"
          label={translate('lending_amount')}
          amount={amount}
          currency={currency}
          onChange={onAmountChange}
          onToggleAssetDialog={() => setChoosing(true)}
        />
        {isLoggedIn && (
          <AvailableBalanceView
            onPercentageClicked={(_, rate) => {
              // Half of a debt of 80 is 40, but with 30 in the wallet a repayment is filled in
              // with 30. Other steps are not capped by the balance. Digits of 0 or undefined count
              // as 2.
              const share = { baseAmount: base, rate, lendingType, availableBalance, maxPrecisions: digits };
              // Plain digits again, as the field holds text: a tiny share must not appear as 1e-7.
              // What cannot be read empties the field.
              onAmountChange(exactly(calculateFormattedAmount(share))?.toFixed() ?? '');
            }}
          >
            {`${beforeValue(translate(label))}${inCoin(limits.isKnown[lendingType] ? base : undefined, currency)}`}
          </AvailableBalanceView>
        )}
        {lendingType === 'repay' && borrowedAmount > 0 && (
          <VText type="l4" color="text600">
            {translate('lending_repay_note')}
          </VText>
        )}
        {lendingType === 'repay' && limits.isKnown.supply && Number(availableBalance) < borrowedAmount && (
          <DepositPrompt currency={currency} balance={availableBalance} />
        )}
      </View>
      <Changes {...{ lendingType, limits }} amount={sendable} />
      {lendingType === 'withdraw' && hasLoan && <WithdrawalWarning message={translate('lending_withdraw_warning')} />}
      {lendingType === 'supply' && !hasLoan && <VText color="text600">{translate('lending_after_supply')}</VText>}
      <Button
        testID="lending-submit"
        takesEnter
        fullWidth
        title={button.submitButtonText}
        disabled={button.isDisableButton}
        loading={button.isSubmitted}
        onPress={button.onSubmit}
      />
      {position.borrows && (hasLoan || lendingType === 'borrow') && <LoanRisk position={position} after={after} />}
      <InformationNotify />
      <ChooseCoin
        coins={coins}
        value={currency}
        isOpened={isChoosing}
        onClose={() => setChoosing(false)}
        onSelect={chooseCoin}
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 }, amount: { gap: 8 } });

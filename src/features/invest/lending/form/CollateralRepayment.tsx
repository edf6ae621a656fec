/*
 * Lets a borrower name an amount of collateral and shows what its sale would repay of the debt.
 * useCollateralSale holds the sale and works out the repaid amount; this component derives the
 * request, the error text and the risk forecast from it on each render. Pressing the button
 * dispatches the same request that the forecast was based on, and a newly recorded request empties
 * the field again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { exactly } from '@/core/amounts/decimals';
import { beforeValue, translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { AvailableBalanceView, CoinInput, inCoin } from '../../coin-input';
import { LoanRisk } from '../health';
import { positionAfter } from '../maths';
import type { LendingRequest } from '../records';
import { createLendingRequest } from './actions';
import { ChooseCoin } from './ChooseCoin';
import { InformationNotify } from './InformationNotify';
import { lendingForm } from './slice';
import { useCollateralSale } from './useCollateralSale';
import type { Limits } from './useLimits';

/** Sells a part of the collateral, and repays with what it brings. */
export function CollateralRepayment({ currency, limits }: { currency: string; limits: Limits }) {
  const dispatch = useDispatch();
  const { isSubmitted, lastRequestData } = useSelector(lendingForm.select);
  const { collateral, coins, held, amount, repaid, isAsking, isTooMuch, ...sale } = useCollateralSale(currency, limits);
  // The picker can be reached with two or more coins; with one, CoinInput gets no toggle.
  const [isChoosing, setChoosing] = useState(false);
  // Keyed by ref, not by the whole request: a change of status on the same request must not wipe
  // an amount that is being typed by then.
  useEffect(() => {
    if (lastRequestData) sale.setAmount('');
  }, [lastRequestData?.ref]);

  const isEntered = Number(amount) > 0;
  // The debt side is what the sale brings, the collateral side what was typed. toFixed() writes
  // plain digits, so 1e-7 goes out as 0.0000001; a result that cannot be read becomes an empty
  // text.
  const request: LendingRequest = {
    ...{ lending_type: 'repay', currency, amount: exactly(repaid)?.toFixed() ?? '' },
    ...{ collateral_currency: collateral, collateral_amount: amount },
  };
  // Too much collateral is named first. A result of 0 counts as a problem only when the quote is
  // no longer being asked for, or the error would flash up while somebody waits. Any problem also
  // disables the button and hides the forecast.
  const problem = isTooMuch
    ? translate('lending_collateral_too_much')
    : isEntered && repaid === 0 && !isAsking
      ? translate('lending_collateral_none')
      : undefined;
  return (
    <View style={styles.form}>
      <CoinInput
        name="collateralAmount"
        label={translate('lending_collateral_coin')}
        amount={amount}
        currency={collateral}
        error={problem}
        onChange={sale.setAmount}
        onToggleAssetDialog={coins.length > 1 ? () => setChoosing(true) : undefined}
      />
      <AvailableBalanceView onPercentageClicked={(_, share) => sale.fill(share)}>
        {`${beforeValue(translate('available'))}${inCoin(held, collateral)}`}
      </AvailableBalanceView>
      <CoinInput
        name="borrowAmount"
        label={translate('lending_borrowed_coin')}
        amount={repaid || ''}
        currency={currency}
        helperText={translate('lending_collateral_note')}
      />
      <VText>{`${beforeValue(translate('lending_borrowed'))}${inCoin(limits.borrowedAmount, currency)}`}</VText>
      <LoanRisk
        position={limits.position}
        after={repaid > 0 && !problem ? positionAfter(limits.position, request) : undefined}
      />
      <Button
        testID="lending-submit-collateral"
        fullWidth
        title={
          isEntered
            ? translate('lending_repay_this', { what: inCoin(repaid, currency) })
            : translate('lending_enter_value')
        }
        disabled={!isEntered || !!problem}
        loading={isSubmitted || isAsking}
        onPress={() => void dispatch(createLendingRequest(request))}
      />
      <InformationNotify />
      <ChooseCoin
        coins={coins}
        value={collateral}
        isOpened={isChoosing}
        onClose={() => setChoosing(false)}
        onSelect={sale.setCollateral}
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });

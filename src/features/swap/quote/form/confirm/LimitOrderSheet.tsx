/*
 * Shows a limit order for a last check and decides whether its button places the order or first
 * leads to a consent dialog. With a bad price, the first press only sets `isAsking`, and
 * `onConfirm` runs from the dialog that then takes the sheet's place. Without one, the button
 * calls `onConfirm` directly.
 */
import { useState } from 'react';
import { type Amount, displayCurrency } from '@/core/amounts';
import { CashbackFact } from '@/features/rewards/vouchers';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { estimatedFee } from '../explain/estimatedFee';
import { priceInWords } from '../explain/priceInWords';
import { ConfirmDialogWithBadPriceAlert } from './ConfirmDialogWithBadPriceAlert';
import { Reassurance } from './Reassurance';
import type { SwapConfirmProps } from './records';
import { SwapSheet } from './SwapSheet';
import { WithheldTax } from './WithheldTax';

interface Props extends SwapConfirmProps {
  limitPrice: Amount;
  /** Absent when the price is as good as the market's, or better. */
  badLimitPricePercentage?: number | null;
  onConfirm(): void;
}

/** The last look at an order that waits for the user's price. A price that is worse than the market's is asked about. */
export function LimitOrderSheet({ limitPrice, badLimitPricePercentage, onConfirm, ...props }: Props) {
  const [isAsking, setAsking] = useState(false);
  // Undefined, null and 0 all mean that there is no bad price. With 3, the at-once wording is
  // shown and the reassurance is left out; with 0, `isAtMarket` picks the wording of both.
  const isAtOnce = Boolean(badLimitPricePercentage);
  const whenDone = props.isAtMarket ? 'swap_confirm_at_market' : 'swap_confirm_with_your_price';
  // The percentage is checked again so that the sheet comes back if the price stops being bad.
  // Closing the dialog calls the same `onClose` as the sheet, so it ends the confirmation and does
  // not lead back.
  if (isAsking && badLimitPricePercentage)
    return <ConfirmDialogWithBadPriceAlert {...props} {...{ badLimitPricePercentage, onConfirm }} />;
  return (
    <SwapSheet
      {...props}
      title={translate('swap_check_order')}
      onConfirm={() => (badLimitPricePercentage ? setAsking(true) : onConfirm())}
    >
      <VText align="center">{translate(isAtOnce ? 'swap_confirm_at_once' : whenDone)}</VText>
      <Facts>
        <Fact label={translate('swap_own_price')}>{priceInWords({ ...props, price: limitPrice })}</Fact>
        <Fact label={translate('swap_fee_inside')}>{estimatedFee({ ...props, kind: 'ammLimit' })}</Fact>
        <WithheldTax {...props} />
        {props.voucherCode && <CashbackFact amount={props.cashBackAmount ?? 0} />}
      </Facts>
      {!isAtOnce && (
        <Reassurance>
          {translate(props.isAtMarket ? 'swap_locked_if_price_moves' : 'swap_stays_locked', {
            coin: displayCurrency(props.sourceCoin),
          })}
        </Reassurance>
      )}
    </SwapSheet>
  );
}

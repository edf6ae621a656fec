/*
 * Asks for consent before an order at a price worse than the market's goes out. The tick is held
 * here and keeps the confirm button disabled until it is set; confirming and closing are left to
 * the parent. The amounts shown are the full source amount and what is left of the destination
 * amount after tax.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { type Amount, formatFixedNumber, formatUniAmount } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VText } from '@/ui/kit/VText';
import { PriceConsent } from '@/ui/shared/PriceConsent';
import { useAfterTax } from '../explain/withheldTax';

interface Props {
  sourceAmount: Amount;
  sourceCoin: string;
  destinationAmount: Amount;
  destinationCoin: string;
  /** By how much the user's price is worse than the market's. */
  badLimitPricePercentage: number;
  onConfirm(): void;
  onClose(): void;
}

const inFull = { unitFormat: 'unit', stripInsignificantZeros: true } as const;

/** Asks whether somebody really wants less than the market gives. It is drawn as long as it is open. */
export function ConfirmDialogWithBadPriceAlert({ badLimitPricePercentage, onConfirm, onClose, ...swap }: Props) {
  // Consent starts out missing on each mount and can be taken back: clearing the tick disables the
  // button again.
  const [hasAgreed, setAgreed] = useState(false);
  // `swap` is whatever remains of the props, so the tax is worked out from the same coins and
  // amounts that the sentence below names.
  const { left } = useAfterTax(swap);
  return (
    <ConfirmDialog
      isOpened
      modalSize="md"
      title={translate('DIALOGS_CONFIRMATION')}
      body={
        <View style={{ gap: 16 }}>
          <PriceConsent
            warning={translate('limit_order_price_warning', {
              formattedPercentage: inPercent(formatFixedNumber(badLimitPricePercentage)),
            })}
            consent={translate('agree_to_swap_with_worse_price')}
            isGiven={hasAgreed}
            onChange={setAgreed}
          />
          <VText>
            {translate('you_swap_coin', {
              formattedSourceAmount: formatUniAmount(swap.sourceAmount, swap.sourceCoin, inFull),
              formattedDestinationAmount: formatUniAmount(left, swap.destinationCoin, inFull),
            })}
          </VText>
        </View>
      }
      confirmText={translate('button_confirm')}
      cancelText={translate('cancel')}
      disableConfirmButton={!hasAgreed}
      onConfirm={onConfirm}
      onClose={onClose}
    />
  );
}

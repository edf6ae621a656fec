import { useState } from 'react';
import { type Amount, formatCurrency, formatUniAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { ConfirmDialogWithAlert } from '@/ui/classic/ConfirmDialogWithAlert';
import { BadPriceConsent } from './BadPriceConsent';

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
  const [hasAgreed, setAgreed] = useState(false);
  return (
    <ConfirmDialogWithAlert
      isOpened
      modalSize="md"
      title={translate('DIALOGS_CONFIRMATION')}
      alertAtTop
      alertMessage={translate('limit_order_price_warning', {
        formattedPercentage: `${formatCurrency(badLimitPricePercentage, 2)}%`,
      })}
      confirmationMessage={translate('you_swap_coin', {
        formattedSourceAmount: formatUniAmount(swap.sourceAmount, swap.sourceCoin, inFull),
        formattedDestinationAmount: formatUniAmount(swap.destinationAmount, swap.destinationCoin, inFull),
      })}
      confirmText={translate('button_confirm')}
      cancelText={translate('cancel')}
      disableConfirmButton={!hasAgreed}
      onConfirm={onConfirm}
      onClose={onClose}
    >
      <BadPriceConsent isGiven={hasAgreed} onChange={setAgreed} />
    </ConfirmDialogWithAlert>
  );
}

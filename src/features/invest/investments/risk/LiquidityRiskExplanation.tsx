/*
 * Shows an info icon and, once it is pressed, a dialog with the loss and the price at which the
 * loan forces a close. The figures are worked out at each render from the props, and the only
 * state is whether the dialog is open.
 */
import { useState } from 'react';
import { type Amount, displayCurrency, divide, formatFixedNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Icon } from '@/ui/classic/Icon';
import { isLiquidationKnown, liquidatedLossPercentage, liquidatedWorth } from '../figures';
import { coinPrice } from '../outlook/coinPrice';

interface Props {
  marginLeverage: number;
  /** The coins that it holds. */
  baseAmount: Amount;
  baseCoin: string;
  /** The loan. */
  zorvCloseCounterAmount: Amount;
}

/** An icon that tells when a lent investment is closed against its owner's will. */
export function LiquidityRiskExplanation({ marginLeverage, baseAmount, baseCoin, zorvCloseCounterAmount }: Props) {
  const [isOpened, setOpened] = useState(false);
  // Serves both the button and any other way of closing, as there is no cancel button.
  const close = () => setOpened(false);
  // Stands after useState because hooks have to run in the same order at each render.
  if (!isLiquidationKnown(marginLeverage)) return null;
  // The worth of all coins at that moment, shared among them: 800 USDT for 2 coins is a price of
  // 400.
  const price = divide(liquidatedWorth(marginLeverage, zorvCloseCounterAmount), baseAmount);
  return (
    <>
      <Icon
        testID="liquidity-risk-info-icon"
        icon="info"
        size={20}
        accessibilityLabel={translate('information')}
        onClick={() => setOpened(true)}
      />
      <ConfirmDialog
        isOpened={isOpened}
        hideCancelButton
        buttonsAlignedRight
        confirmText={translate('close')}
        onConfirm={close}
        onClose={close}
        body={translate('liquidity_risk_explanation', {
          liquidatedLossPercentage: formatFixedNumber(liquidatedLossPercentage(marginLeverage), null, 0),
          liquidatedPrice: coinPrice({ base_coin: baseCoin }, price),
          baseCoin: displayCurrency(baseCoin),
        })}
      />
    </>
  );
}

/*
 * Formats a price with the number of decimals that suits its pair and sets it in a labelled row.
 */
import type { ReactNode } from 'react';
import { type Amount, displayCurrency, formatCoinAmount, getCoinRatePrecision } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { OrderRow } from './OrderRow';

interface PriceProps {
  price: Amount;
  /**
   * The coin that is priced: in "3,553.76 USDT/ETH" it is ETH, and USDT is the counter coin.
   * Exchanging the two would change both the unit and the decimals.
   */
  baseCoin: string;
  counterCoin: string;
}

/** "3,553.76 USDT/ETH" */
const PriceFigure = ({ price, baseCoin, counterCoin }: PriceProps) => (
  <VText align="right">
    <VText bold>
      {formatCoinAmount(price, counterCoin, {
        precision: getCoinRatePrecision({ sourceCoin: baseCoin, destinationCoin: counterCoin }),
      })}
    </VText>
    {` ${displayCurrency(counterCoin)}/${displayCurrency(baseCoin)}`}
  </VText>
);

interface Props extends PriceProps {
  /**
   * An empty label counts as none and gives way to the general word for a price.
   */
  label?: string;
  help?: ReactNode;
}

/** A price of the order's pair, in the counter coin for one base coin. */
export const PriceRow = ({ label, help, ...price }: Props) => (
  <OrderRow label={label || translate('price')} help={help}>
    <PriceFigure {...price} />
  </OrderRow>
);

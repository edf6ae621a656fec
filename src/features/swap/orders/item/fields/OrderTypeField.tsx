/*
 * Names the type of an order in words: isQuickTrade wins over the price, and only without it does
 * isLimitOrder choose the text.
 */
import { translate } from '@/i18n';
import { ItemField } from './ItemField';

interface Props {
  isLimitOrder: boolean;
  /** Placed from the market of people. */
  isQuickTrade?: boolean;
}

export const OrderTypeField = ({ isLimitOrder, isQuickTrade }: Props) => (
  <ItemField label={translate('type')}>
    {translate((isQuickTrade && 'p2p_trading') || (isLimitOrder ? 'order_type_your_price' : 'order_type_market_price'))}
  </ItemField>
);

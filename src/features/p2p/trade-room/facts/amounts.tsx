/*
 * Rows that state the figures of a trade. Apart from the price, the exported rows take a
 * TradeQuantity from the model and hand it to AmountRow with a test id and a translation key, so
 * layout and currency display are settled in one place. The sent and received rows also change
 * their label once the trade is off, and can show a second line in dollars. The price is no
 * TradeQuantity and fills a RowItem by itself.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import type { TextKey } from '@/i18n/words';
import { VText } from '@/ui/kit/VText';
import { CoinCurrencyToUSD } from '@/ui/shared/CoinCurrencyToUSD';
import {
  displayedFor,
  getTradeBeforeTdsDeduction,
  getTradeDepositFee,
  getTradePhaseByTradeStatus,
  getTradePrice,
  getTradeTransferFee,
  isTradeTaker,
  type TradeQuantity,
  useTradeQuantityReceive,
  useTradeQuantitySend,
  useTradeTdsDeduction,
} from '../model';
import type { TradeWithRole } from '../records';
import { RowItem, RowItemLabel, RowItemValueCurrency } from './RowItem';

interface InfoProps {
  tradeWithRole: TradeWithRole;
  /**
   * Passed through to RowItem. Here just the received and price rows take it from their caller.
   */
  flexGrow?: number;
}

interface AmountRowProps extends InfoProps {
  testID: string;
  /** Key of what the amount is. */
  label: TextKey;
  /**
   * Carries the figure twice: formattedAmount is what people read, amount is what the dollar
   * conversion calculates with.
   */
  quantity: TradeQuantity;
  /** Says below it how much that is in dollars. */
  inDollars?: boolean;
}

/**
 * The dollar line needs both inDollars and a currency that is not displayed as USD; a quantity
 * already in dollars would otherwise be stated twice. The main line names its currency through
 * displayedFor, which also takes the trade into account, while the dollar check looks at the
 * currency alone.
 */
const AmountRow = ({ tradeWithRole, testID, label, quantity, inDollars, flexGrow }: AmountRowProps) => {
  const { amount, currency, formattedAmount } = quantity;
  return (
    <RowItem
      testID={testID}
      flexGrow={flexGrow}
      label={<RowItemLabel text={translate(label)} />}
      value={
        <View style={{ alignItems: 'flex-end' }}>
          <RowItemValueCurrency amount={formattedAmount} currency={displayedFor(tradeWithRole, currency)} />
          {inDollars && displayCurrency(currency) !== 'USD' && (
            <VText size={12} align="right">
              <CoinCurrencyToUSD
                isAside
                coinCurrencyAmount={Number(amount)}
                fromCoinCurrency={currency}
                textColor="black"
              />
            </VText>
          )}
        </View>
      }
    />
  );
};

/** Nobody sends or receives what was agreed in a trade that has come to nothing: the words would ask them to. */
const isOff = ({ trade }: TradeWithRole) =>
  trade.is_payment_stopped === true || getTradePhaseByTradeStatus(trade.status) === 'cancelled';

/** Gift cards are bought for what they are worth in dollars. */
const useIsGiftCardV2 = ({ payment_method }: TradeWithRole) =>
  useSelector(selectUserP2PV2Enabled) && payment_method === 'Gift Cards';

/**
 * The hooks inside the props run as part of this component's own render, so they must stay
 * unconditional. useIsGiftCardV2 keeps to that by calling useSelector before it looks at
 * payment_method; with the two operands swapped, the hook would be skipped for other payment
 * methods. A stopped payment or a cancelled phase turns the label from 'quantity_sent' into the
 * neutral 'transaction_amount'.
 */
export const TradeInfoQuantitySendContainer = ({ tradeWithRole }: InfoProps) => (
  <AmountRow
    tradeWithRole={tradeWithRole}
    testID="trade-info-quantity-send"
    label={isOff(tradeWithRole) ? 'transaction_amount' : 'quantity_sent'}
    quantity={useTradeQuantitySend(tradeWithRole)}
    inDollars={useIsGiftCardV2(tradeWithRole)}
  />
);

export const TradeInfoQuantityReceiveContainer = ({ tradeWithRole, flexGrow }: InfoProps) => (
  <AmountRow
    tradeWithRole={tradeWithRole}
    testID="trade-info-quantity-receive"
    label={isOff(tradeWithRole) ? 'transaction_amount' : 'quantity_received'}
    quantity={useTradeQuantityReceive(tradeWithRole)}
    inDollars={useIsGiftCardV2(tradeWithRole)}
    flexGrow={flexGrow}
  />
);

/** The price that the two agreed on; that of the offer goes on changing. */
export const TradeInfoPriceContainer = ({ tradeWithRole, flexGrow }: InfoProps) => {
  // The currency comes ready for display from getTradePrice, so it does not go through
  // displayedFor as the amounts do.
  const { formattedPrice, displayedPairCurrency } = getTradePrice(tradeWithRole.trade);
  return (
    <RowItem
      testID="trade-info-price"
      flexGrow={flexGrow}
      label={<RowItemLabel text={translate('price')} />}
      value={<RowItemValueCurrency amount={formattedPrice} currency={displayedPairCurrency} />}
    />
  );
};

export const TradeInfoDepositFeeContainer = ({ tradeWithRole }: InfoProps) => (
  <AmountRow
    tradeWithRole={tradeWithRole}
    testID="trade-info-deposit-fee"
    label="deposit_fee"
    quantity={getTradeDepositFee(tradeWithRole.trade)}
  />
);

export const TradeInfoTransferFeeContainer = ({ tradeWithRole }: InfoProps) => (
  <AmountRow
    tradeWithRole={tradeWithRole}
    testID="trade-info-transfer-fee"
    label="estimated_transfer_fee"
    quantity={getTradeTransferFee(tradeWithRole.trade)}
  />
);

export const TradeInfoTdsDeductionContainer = ({ tradeWithRole }: InfoProps) => (
  <AmountRow
    tradeWithRole={tradeWithRole}
    testID="trade-info-tds-deduction"
    label="transaction_tds_deduction_operation"
    quantity={useTradeTdsDeduction(tradeWithRole)}
  />
);

/**
 * The amount depends on the reader's side, hence the second argument that tells whether the reader
 * is the taker.
 */
export const TradeInfoBeforeTdsDeductionContainer = ({ tradeWithRole }: InfoProps) => (
  <AmountRow
    tradeWithRole={tradeWithRole}
    testID="trade-info-before-tds-deduction"
    label="p2p_trade_amount_before_tds_deduction"
    quantity={getTradeBeforeTdsDeduction(tradeWithRole.trade, isTradeTaker(tradeWithRole))}
  />
);

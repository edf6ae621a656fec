/*
 * Lays out one lending request as a heading and a list of facts, and decides by request type,
 * status and liquidation data which facts appear. The heading takes its words and icon from the
 * same helpers as the transaction list, so both name a request alike. The loan-to-value ratio is
 * no part of the request: it is looked up among the loaded reserves.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { CoinIconWithText } from '@/ui/classic/CoinIconWithText';
import { VText } from '@/ui/kit/VText';
import { Facts } from '@/ui/shared/Facts';
import { useLendingAssetListMap } from '..';
import { percentText } from '../health/percentText';
import type { LendingTransaction } from '../records';
import { kindText, movedBy } from '../transactions/display';
import { Fees, Liquidation, LTV, ReferenceId, Status, Time, TokenAmount } from './rows';

/** What was asked for and what came of it. A liquidation says first why it happened. */
export function TransactionDetailView({ transaction }: { transaction: LendingTransaction }) {
  // For a liquidation, `currency` and `processed_amount` are the loan that was repaid, while
  // `sale` holds the collateral that paid for it. With 0.02 BTC sold at 34000 USDT, the rows say
  // 680 USDT repaid, 0.02 BTC sold and the price per BTC.
  const { request_type, status, currency, amount, processed_amount, borrow_fee, liquidation_info: sale } = transaction;
  const isBorrow = request_type === 'LendingBorrowRequest';
  const isLiquidation = request_type === 'LendingLiquidationRequest';
  // Undefined until the reserves are loaded, or if the pool has no such currency. The ratio row is
  // then left out, and it appears by itself when the reserves arrive.
  const ratio = useLendingAssetListMap()[currency]?.loan_to_value_ratio;
  return (
    <View style={styles.facts}>
      <CoinIconWithText icon={movedBy(transaction).coin} size={32}>
        <VText type="h5" heading={2}>
          {kindText(transaction)}
        </VText>
      </CoinIconWithText>
      {isLiquidation && status === 'processed' && (
        <VText>{translate(sale?.is_all ? 'lending_detail_liquidation_all' : 'lending_detail_liquidation')}</VText>
      )}
      <Facts>
        <Status transaction={transaction} />
        {/* Nobody asked for a sale. */}
        {!isLiquidation && <TokenAmount label={translate('lending_detail_amount')} coin={currency} amount={amount} />}
        <TokenAmount
          label={translate(isLiquidation ? 'lending_type_repay' : 'lending_detail_processed')}
          coin={currency}
          amount={processed_amount}
        />
        {isBorrow && <Fees label={translate('lending_detail_fee')} coin={currency} amount={borrow_fee} />}
        {request_type === 'LendingSupplyRequest' && status !== 'cancelled' && ratio && (
          <LTV label={translate('lending_detail_ltv')} value={percentText(ratio, { digits: 0 })} />
        )}
        {sale && (
          <>
            <TokenAmount
              label={translate('lending_detail_sold')}
              coin={sale.collateral_currency}
              amount={sale.collateral_amount}
            />
            <Liquidation
              label={translate('lending_detail_price')}
              sourceCoin={sale.collateral_currency}
              destinationCoin={currency}
              amount={sale.price}
            />
          </>
        )}
        <ReferenceId transaction={transaction} />
        <Time label={translate('lending_detail_time')} transaction={transaction} />
      </Facts>
    </View>
  );
}

const styles = StyleSheet.create({ facts: { gap: 12 } });

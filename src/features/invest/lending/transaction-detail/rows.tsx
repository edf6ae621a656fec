/*
 * Draws the single facts of the detail page, each as a `Fact` with a label and a formatted value.
 * The rows keep no state and do not decide whether they belong on the page:
 * `TransactionDetailView` picks them and passes most of the labels.
 */
import { View } from 'react-native';
import { type Amount, displayCurrency, formatCoinAmount, formatCoinRate } from '@/core/amounts';
import { formatDateString } from '@/core/dates';
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Lozenge } from '@/ui/classic/Lozenge';
import { VText } from '@/ui/kit/VText';
import { Fact } from '@/ui/shared/Facts';
import type { LendingTransaction } from '../records';
import { statusMapping } from '../transactions/display';

interface AmountProps {
  label: string;
  coin: string;
  amount: Amount;
}
interface TransactionProps {
  transaction: LendingTransaction;
}

/**
 * The status becomes part of the translation key, so a new status needs its own words, such as
 * `lending_transaction_status_pending`, as well as a variant in `statusMapping`.
 */
export const Status = ({ transaction: { status } }: TransactionProps) => (
  <Fact label={translate('status')}>
    <View>
      <Lozenge size="md" variant={statusMapping(status)} transform="capitalize">
        {translate(`lending_transaction_status_${status}`)}
      </Lozenge>
    </View>
  </Fact>
);

/**
 * The number is formatted without its unit, because only the number is bold and the coin follows
 * in normal weight.
 */
export const TokenAmount = ({ label, coin, amount }: AmountProps) => (
  <Fact label={label}>
    <VText>
      <VText bold>{formatCoinAmount(amount, coin)}</VText>
      {` ${displayCurrency(coin)}`}
    </VText>
  </Fact>
);

export const LTV = ({ label, value }: { label: string; value: string }) => <Fact label={label}>{value}</Fact>;

/**
 * Here the formatter adds the coin itself through `unitFormat`, so nothing may be appended.
 */
export const Fees = ({ label, coin, amount }: AmountProps) => (
  <Fact label={label}>{formatCoinAmount(amount, coin, { unitFormat: 'unit' })}</Fact>
);

export const ReferenceId = ({ transaction: { ref } }: TransactionProps) => (
  <Fact label={translate('lending_transaction_reference_id')}>
    <CopiableArea value={ref} sm noBorder fitContent testID="lending-reference" />
  </Fact>
);

/**
 * A request without a timestamp shows "--" instead of a formatted date.
 */
export const Time = ({ label, transaction: { timestamp } }: TransactionProps & { label: string }) => (
  <Fact label={label}>{timestamp ? formatDateString(timestamp) : '--'}</Fact>
);

interface PriceProps {
  label: string;
  sourceCoin: string;
  destinationCoin: string;
  /**
   * A rate and not a sum: how much of the destination coin one source coin costs. For BTC sold at
   * 34000 USDT, the coin after the slash is BTC.
   */
  amount: Amount;
}

/** A price of the source coin in the destination coin. */
export const Liquidation = ({ label, sourceCoin, destinationCoin, amount }: PriceProps) => (
  <Fact label={label}>
    <VText
      bold
    >{`${formatCoinRate({ sourceCoin, destinationCoin, rate: amount })}/${displayCurrency(sourceCoin)}`}</VText>
  </Fact>
);

import type { ReactNode } from 'react';
import { View } from 'react-native';
import { type Amount, displayCurrency, formatCoinAmount, formatCoinRate } from '@/core/amounts';
import { formatDateString } from '@/core/dates';
import { translate } from '@/i18n';
import { Col } from '@/ui/classic/Col';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Lozenge } from '@/ui/classic/Lozenge';
import { Row } from '@/ui/classic/Row';
import { VText } from '@/ui/kit/VText';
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

const DetailRow = ({ label, children }: { label: string; children: ReactNode }) => (
  <Row alignItems="center" verticalSpacing="xs">
    <Col xs={12} lg={5}>
      <VText bold>{`${label}:`}</VText>
    </Col>
    <Col xs={12} lg={7}>
      {typeof children === 'string' ? <VText>{children}</VText> : children}
    </Col>
  </Row>
);

export const Status = ({ transaction: { status } }: TransactionProps) => (
  <DetailRow label={translate('status')}>
    <View>
      <Lozenge size="md" variant={statusMapping(status)} transform="capitalize">
        {translate(`lending_transaction_status_${status}`)}
      </Lozenge>
    </View>
  </DetailRow>
);

export const TokenAmount = ({ label, coin, amount }: AmountProps) => (
  <DetailRow label={label}>
    <VText>
      <VText bold>{formatCoinAmount(amount, coin)}</VText>
      {` ${displayCurrency(coin)}`}
    </VText>
  </DetailRow>
);

export const LTV = ({ label, value }: { label: string; value: string }) => (
  <DetailRow label={label}>
    <VText bold color="green500">
      {value}
    </VText>
  </DetailRow>
);

export const Fees = ({ label, coin, amount }: AmountProps) => (
  <DetailRow label={label}>{formatCoinAmount(amount, coin, { unitFormat: 'unit' })}</DetailRow>
);

export const ReferenceId = ({ transaction: { ref } }: TransactionProps) => (
  <DetailRow label={translate('lending_transaction_reference_id')}>
    <CopiableArea value={ref} sm noBorder fitContent testID="lending-reference" />
  </DetailRow>
);

export const Time = ({ label, transaction: { timestamp } }: TransactionProps & { label: string }) => (
  <DetailRow label={label}>{timestamp ? formatDateString(timestamp) : '--'}</DetailRow>
);

interface PriceProps {
  label: string;
  sourceCoin: string;
  destinationCoin: string;
  amount: Amount;
}

/** A price of the source coin in the destination coin. */
export const Liquidation = ({ label, sourceCoin, destinationCoin, amount }: PriceProps) => (
  <DetailRow label={label}>
    <VText
      bold
    >{`${formatCoinRate({ sourceCoin, destinationCoin, rate: amount })}/${displayCurrency(sourceCoin)}`}</VText>
  </DetailRow>
);

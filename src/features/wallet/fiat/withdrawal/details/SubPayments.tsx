/*
 * Lists the partial payments of a withdrawal, each with its number, amount and status. A dashed
 * line stands between two parts but not before the first, so three parts have two lines. The
 * status colours come from the same function as those of the whole withdrawal.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatFiatAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { DashedLine } from '@/ui/kit/DashedLine';
import { Space } from '@/ui/kit/Space';
import { Status } from '@/ui/kit/Status';
import { VText } from '@/ui/kit/VText';
import type { SubPayment } from '../records';
import { fiatWithdrawalStatusClassV2 } from '../standing';

interface SubPaymentsProps {
  /**
   * Shown in the order given, without sorting. The number is the position and not the id: the part
   * at index 2 reads "3." and has the testID sub-payment-status-3.
   */
  subPayments: SubPayment[];
  currency: string;
}

/** The parts in which a large amount is paid out. */
export const SubPayments = ({ subPayments, currency }: SubPaymentsProps) => (
  <View>
    <VText color="text500">{translate('sub_payments')}</VText>
    <Space size="6x" />
    {subPayments.map(({ id, amount, status }, index) => (
      <Fragment key={id}>
        {index > 0 && (
          <>
            <Space size="3x" />
            <DashedLine color="gray200" />
            <Space size="3x" />
          </>
        )}
        <View style={styles.row}>
          <View style={styles.amount}>
            <VText color="text500">{`${index + 1}.`}</VText>
            <VText bold>{formatFiatAmount(amount, currency, { unitFormat: 'unit' })}</VText>
          </View>
          <Status
            testID={`sub-payment-status-${index + 1}`}
            type={fiatWithdrawalStatusClassV2(status)}
            text={translate(`status_${status}`)}
          />
        </View>
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  amount: { flexDirection: 'row', gap: 12 },
});

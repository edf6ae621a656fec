/*
 * Shows one income entry as a row with its dates, points and earnings, which opens to the details.
 * The title needs only the entry at hand; the details are a component of their own that loads
 * further data by id and period.
 */
import { StyleSheet, View } from 'react-native';
import { formatFiatAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { Accordion } from '@/ui/kit/Accordion';
import { VText } from '@/ui/kit/VText';
import { pointsText } from '../points/pointsText';
import type { IncomeEntry, IncomePeriod } from '../records';
import { datesOf } from './datesOf';
import { IncomeDetails } from './IncomeDetails';

interface IncomeItemProps {
  income: IncomeEntry;
  /**
   * Goes along with the id in the request for the details, so it has to be the period that the
   * entry was listed under.
   */
  period: IncomePeriod;
}

/** One day, week or month. A press shows what it was made of. */
export const IncomeItem = ({ income, period }: IncomeItemProps) => (
  <Accordion
    testID={`income-${income.id}`}
    renderTitle={() => (
      <View style={styles.title}>
        <View style={styles.when}>
          <VText>{datesOf(income)}</VText>
          <VText type="l5" color="text500">
            {translate('agency_points', { points: pointsText(income.points) })}
          </VText>
        </View>
        <VText bold>{formatFiatAmount(income.earned_amount, income.fiat_currency, { unitFormat: 'unit' })}</VText>
      </View>
    )}
    renderContent={() => <IncomeDetails id={income.id} period={period} />}
  />
);

/**
 * The dates may shrink and wrap, which leaves the amount its room on the right.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  when: { flexShrink: 1 },
});

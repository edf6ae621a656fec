/*
 * Lets the user choose between days, weeks and months and shows the income list for that choice.
 * The period lives here, while the list keeps its own page number. The period is also the list's
 * key, so a switch mounts a new list that starts at page 1.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import type { IncomePeriod } from '../records';
import type { IncomeRequest } from './actions';
import { IncomeList } from './IncomeList';

interface FiatAgencyIncomeViewProps {
  onLoad(payload: IncomeRequest): void;
}

/**
 * Must keep the order of the tabs below, since a tab's index is looked up here.
 */
const PERIODS: IncomePeriod[] = ['day', 'week', 'month'];

/** What the agent's offers have earned, by day, week or month. */
export function FiatAgencyIncomeView({ onLoad }: FiatAgencyIncomeViewProps) {
  const [period, setPeriod] = useState<IncomePeriod>('day');
  return (
    <View style={styles.page}>
      <SegmentTab
        tabs={[
          { name: translate('agency_by_day') },
          { name: translate('agency_by_week') },
          { name: translate('agency_by_month') },
        ]}
        currentTab={PERIODS.indexOf(period)}
        onChangeTab={index => setPeriod(PERIODS[index] ?? 'day')}
      />
      <IncomeList key={period} period={period} onLoad={onLoad} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 12 } });

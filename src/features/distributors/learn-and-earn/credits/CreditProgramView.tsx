/*
 * Puts the user's balance above two tabs: what points are given for, and the points already
 * received. Balance and rank are read from the session, while the list comes in as props from the
 * container.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectCurrentCreditBalance, selectCurrentUserLaeRank } from '@/core/session';
import { translate } from '@/i18n';
import { Tabs } from '@/ui/classic/Tabs';
import { CreditBalanceCard } from './CreditBalanceCard';
import { CreditPointsTable } from './CreditPointsTable';
import type { CreditListProps } from './CreditsList';
import { EarnedCreditsList } from './EarnedCreditsList';

/**
 * Each value is also the end of a translation key: 'get_points' gives `credit_user_get_points`.
 */
const TABS = ['get_points', 'received_points'] as const;

/** What points are given for, and which ones the user has. */
export function CreditProgramView(credits: CreditListProps) {
  // A user without a balance is shown 0 points.
  const points = useSelector(selectCurrentCreditBalance) ?? 0;
  const rank = useSelector(selectCurrentUserLaeRank);
  // Just the chosen tab is mounted, so a failed list shows its message once 'received_points' is
  // opened.
  const [tab, setTab] = useState<(typeof TABS)[number]>('get_points');
  return (
    <View testID="credit-program" style={styles.page}>
      <CreditBalanceCard points={points} rank={rank} />
      <View style={styles.tabs}>
        <Tabs
          value={tab}
          onChange={setTab}
          items={TABS.map(value => ({ value, text: translate(`credit_user_${value}`) }))}
        />
      </View>
      {tab === 'get_points' ? <CreditPointsTable /> : <EarnedCreditsList {...credits} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 16 }, tabs: { alignItems: 'center' } });

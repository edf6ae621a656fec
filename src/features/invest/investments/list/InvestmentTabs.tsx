/*
 * Switches between the open and the finalized investments, which share one store slice that names
 * the group it holds. The chosen tab is passed to the list as a filter, together with a load that
 * asks for that group. Rows stay hidden until the group in the store is that of the tab. Live
 * changes, the download menu and its notice are joined in here too.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { translate } from '@/i18n';
import { useLiveList } from '@/navigation/location/useLiveList';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { fetchInvestment, loadInvestments, subscribeInvestmentChanges, unsubscribeInvestmentChanges } from '../actions';
import type { InvestmentGroup } from '../records';
import { investmentsList } from '../slice';
import { DashboardInvestmentsListView } from './DashboardInvestmentsListView';
import { DownloadNotice } from './DownloadNotice';
import { InvestmentsDownloadMenu } from './InvestmentsDownloadMenu';

/**
 * Sets the order of the tabs. The index of a tab is turned into a group and back through this
 * array, so both ways stay in step.
 */
const groups: InvestmentGroup[] = ['open', 'finalized'];

/** What is under way, and what is over. */
export function InvestmentTabs() {
  const dispatch = useDispatch();
  const [status, setStatus] = useState<InvestmentGroup>('open');
  const { investmentIds, investments, meta, loading, errorLoading, group } = useSelector(investmentsList.select);
  // With 'finalized' chosen while the store still holds 'open', this is false: the list gets no
  // ids and counts as loading, so a skeleton shows and not the rows of the other tab.
  const isShown = group === status;
  // The status is spread in last and belongs to the current render, so a page or a reload is
  // fetched for the tab in view.
  const load = (parameters: { page?: number }) => void dispatch(loadInvestments({ ...parameters, status }));
  useLiveList({ subscribe: subscribeInvestmentChanges, unsubscribe: unsubscribeInvestmentChanges, reload: load });
  const choose = (chosen: InvestmentGroup) => {
    setStatus(chosen);
    // Only a switch to the closed tab is logged here; the page logs its own opening.
    if (chosen === 'finalized') sendEventLog('invest_view_closed_tab_history');
  };
  return (
    <View testID="swap-list" style={styles.tabs}>
      <View style={styles.head}>
        <View style={styles.groups}>
          <SegmentTab
            size="small"
            tabs={groups.map(one => ({ name: translate(`${one}_investments_list`) }))}
            currentTab={groups.indexOf(status)}
            onChangeTab={index => choose(groups[index] ?? 'open')}
          />
        </View>
        <InvestmentsDownloadMenu />
      </View>
      <DashboardInvestmentsListView
        filters={{ status }}
        investmentIds={isShown ? investmentIds : []}
        investments={investments}
        meta={meta}
        loading={!isShown || loading}
        error={errorLoading}
        onLoad={load}
        onFetchInvestment={ref => void dispatch(fetchInvestment({ ref }))}
      />
      <DownloadNotice />
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { gap: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  groups: { flex: 1 },
});

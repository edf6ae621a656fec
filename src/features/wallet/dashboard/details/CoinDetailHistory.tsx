/*
 * Shows a wallet's latest entries under two tabs, one for all changes and one for deposits and
 * withdrawals. The chosen kind comes from the caller and goes back to it on a press, so no state
 * is kept here. The list below reads the loaded entries from the store and compares the question
 * they answer with the one now asked. From that it shows a placeholder, a failure, an empty box or
 * the entries.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { SegmentTab } from '@/ui/kit/SegmentTab';
import { LoadFailed, Skeleton } from '@/ui/shared';
import type { HistoryQuestion } from './actions';
import { CoinDetailHistoryItem } from './CoinDetailHistoryItem';
import { COIN_HISTORY_TYPES, type CoinHistoryType } from './historyTypes';
import { isSameQuestion, selectCoinHistory } from './slice';

/**
 * The order has to match that of the tabs below, since a tab's position is turned into a kind and
 * back through this array.
 */
const KINDS: CoinHistoryType[] = [COIN_HISTORY_TYPES.transaction, COIN_HISTORY_TYPES.depositWithdrawal];

interface Props extends HistoryQuestion {
  setHistoryType(type: CoinHistoryType): void;
  onReload(): void;
}

/** The latest entries of the wallet: everything that moved, or what came and went. */
export const CoinDetailHistory = ({ setHistoryType, onReload, ...asked }: Props) => (
  <View style={styles.history}>
    <SegmentTab
      tabs={[{ name: translate('changes') }, { name: translate('latest_deposits_and_withdrawals') }]}
      currentTab={KINDS.indexOf(asked.historyType)}
      onChangeTab={at => setHistoryType(KINDS[at] ?? COIN_HISTORY_TYPES.transaction)}
    />
    <CoinDetailHistoryList {...asked} onReload={onReload} />
  </View>
);

function CoinDetailHistoryList({ onReload, ...asked }: HistoryQuestion & { onReload(): void }) {
  const { coinList, loading, error, question } = useSelector(selectCoinHistory);
  // What is on screen stays there while it is loaded anew.
  const isFirstLoad = loading && coinList.length === 0;
  // After a change of tab or wallet the store may still hold the answer to the former question.
  // Those entries are of another kind, so the placeholder stands in until the questions match.
  if (isFirstLoad || !isSameQuestion(asked, question)) return <Skeleton rowHeight={64} />;
  // Asked before the empty case: a failed first load has no entries either and would otherwise
  // pass for an empty history.
  if (error !== null) return <LoadFailed message={error} onReload={onReload} />;
  // Who only trades has activity without a deposit or a withdrawal.
  const nothing = asked.historyType === COIN_HISTORY_TYPES.transaction ? 'no_changes' : 'generic_empty';
  if (coinList.length === 0) return <EmptyBox title={translate(nothing)} />;
  // The key puts the type, where an entry has one, before the id, so entries of different types
  // may share an id.
  return (
    <View testID="coin-detail-history-list" style={styles.list}>
      {coinList.map((entry, at) => (
        <Fragment key={`${'type' in entry ? entry.type : ''}${entry.id}`}>
          {at > 0 && <View style={styles.line} />}
          <CoinDetailHistoryItem {...asked} entry={entry} />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  history: { gap: 12, marginBottom: 24 },
  list: { borderRadius: 4, backgroundColor: COLORS.white },
  line: { height: 1, marginHorizontal: 16, backgroundColor: COLORS.gray100 },
});

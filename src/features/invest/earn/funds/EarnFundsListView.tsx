import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentUserId } from '@/core/accounts';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { Container } from '@/ui/base/Container';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { useHoldingNews } from '../fund-money';
import type { EarnFund } from '../records';
import { loadEarnFunds } from './actions';
import { FundItem } from './FundItem';
import { earnFundsList } from './slice';

/** Every fund with what its reader has in it, live. */
export function EarnFundsListView() {
  const dispatch = useDispatch();
  const reader = useCurrentUserId();
  const { funds, fundIds, ...list } = useSelector(earnFundsList.select);
  const load = ({ page }: { page?: number }) => void dispatch(loadEarnFunds({ page }));
  useHoldingNews();
  return (
    <Container testID="earn-funds">
      <View style={styles.list}>
        <FundPages
          {...list}
          // Somebody else has other amounts in them.
          filters={{ reader }}
          funds={fundIds.flatMap(id => funds?.[id] ?? [])}
          onLoad={load}
        />
      </View>
    </Container>
  );
}

const FundPages = withLoading({ displayWhileLoading: true })(
  ({ funds, meta, error }: LoadedList & { funds: EarnFund[] }) => {
    if (funds.length > 0) return funds.map(fund => <FundItem key={fund.id} fund={fund} />);
    if (error) return null;
    return meta ? <EmptyBox title={translate('generic_empty')} /> : <Skeleton rows={3} />;
  },
);

const styles = StyleSheet.create({ list: { paddingVertical: 24 } });

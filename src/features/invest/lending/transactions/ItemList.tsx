/*
 * Shows the loaded requests as rows, or an invitation to the lending overview when there are none.
 * `withLoading` wraps it and takes the loading props that the page passes along.
 */
import { View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import type { LendingTransaction } from '../records';
import { TransactionItem } from './TransactionItem';

interface Props extends LoadedList {
  transactions: LendingTransaction[];
}

export const ItemList = withLoading({ displayWhileLoading: false })(({ transactions, error }: Props) => {
  const stateGo = useStateGo();
  // Rows come before the error: the slice keeps them when a later load fails, so they stay in
  // sight.
  if (transactions.length > 0)
    return (
      <View>
        {transactions.map(transaction => (
          <TransactionItem key={transaction.ref} transaction={transaction} />
        ))}
      </View>
    );
  // Nobody may believe that they asked for nothing only because the list did not come.
  if (error) return null;
  // Reached only with an empty list and no error.
  return (
    <EmptyBox
      title={translate('lending_transactions_empty')}
      btnTitle={translate('lending_overview')}
      onPress={() => stateGo({ type: 'root.lending' })}
    />
  );
});

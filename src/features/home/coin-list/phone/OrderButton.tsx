/*
 * Connects the shared order button to the store: it shows the state of its column there, and a
 * press dispatches that column's field.
 */
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { OrderButton as Button } from '@/ui/shared/OrderButton';
import { updateFilterAndSort } from '../actions';
import type { CoinOrder } from '../records';
import { selectIsAscOrderOf, selectOrderField } from '../slice';

/** Orders the list by a column, then the other way round, then as it was. */
export function OrderButton({ field, text }: { field: CoinOrder; text: string }) {
  const dispatch = useDispatch();
  const isOn = useSelector(selectOrderField) === field;
  // Each field has its own direction in the store, so this one counts only while the column is the
  // chosen one.
  const ascends = useSelector((state: RootState) => selectIsAscOrderOf(state, field));
  return (
    <Button
      text={text}
      order={isOn ? (ascends ? 'ascending' : 'descending') : undefined}
      onPress={() => dispatch(updateFilterAndSort({ orderBy: field }))}
    />
  );
}

/*
 * Reads from the store whether the list is ordered by this column and which way, and marks itself
 * with bold text and an arrow. A press sends just the field, the same action every time; the step
 * to the next order is not worked out here, so the button keeps no state that could drift from the
 * list.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { tallTarget } from '@/ui/base/touchTarget';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { updateFilterAndSort } from '../actions';
import type { CoinOrder } from '../records';
import { selectIsAscOrderOf, selectOrderField } from '../slice';

/** Orders the list by a column, then the other way round, then as it was. */
export function OrderButton({ field, text }: { field: CoinOrder; text: string }) {
  const dispatch = useDispatch();
  const isOn = useSelector(selectOrderField) === field;
  // Asked for this button's own field, but it shows only while the column is on: up for ascending,
  // down for descending.
  const ascends = useSelector((state: RootState) => selectIsAscOrderOf(state, field));
  return (
    <Pressable
      role="button"
      aria-pressed={isOn}
      onPress={() => dispatch(updateFilterAndSort({ orderBy: field }))}
      style={styles.button}
    >
      <VText type="l5" bold={isOn} color={isOn ? 'text800' : 'text500'}>
        {text}
      </VText>
      {isOn && <Icon name={ascends ? 'chevron-up' : 'chevron-down'} size={12} />}
    </Pressable>
  );
}

/**
 * `flex-start` keeps the button as wide as its content instead of stretching over the column.
 * `tallTarget` is spread last, so its values win over those before it.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 2, alignSelf: 'flex-start', ...tallTarget(16) },
});

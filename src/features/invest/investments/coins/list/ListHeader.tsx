/*
 * Draws the head of the coin table, in a wide and a narrow form. Plain names are text, while the
 * change and the volume are buttons that order the list. A press only dispatches the field; the
 * slice keeps order and direction, and the buttons read them back from there.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { OrderButton } from '@/ui/shared/OrderButton';
import { updateFilterAndSort } from '../actions';
import type { AltcoinOrder } from '../records';
import { selectIsAscOrderOf, selectOrderField } from '../slice';
import { columns, getTableFlex } from './columns';
import { ListItemWrapper } from './ListItemWrapper';

/** What the columns show. By two of them the list is ordered. */
export function ListHeader() {
  // A width for `oneDayChange` decides the form. With one, all columns stand side by side. Without
  // one, the button for the change moves into the price column, and volume and the last seven days
  // are left out. A list ordered by volume then has no marked button.
  const flex = getTableFlex(useLgScreen());
  return (
    <ListItemWrapper>
      <View testID="altcoin-list-header" style={[columns.row, columns.head]}>
        <View style={{ flex: flex.coinName }}>
          <Name>{translate('coin_list_label_coin')}</Name>
        </View>
        {flex.oneDayChange ? (
          <>
            <View style={[columns.atEnd, { flex: flex.coinPrice }]}>
              <Name>{`${translate('price')} (USDT)`}</Name>
            </View>
            <View style={[columns.atEnd, { flex: flex.oneDayChange }]}>
              <Order field="oneDayChange" text={translate('twenty_four_hour')} />
            </View>
            <View style={[columns.atEnd, { flex: flex.oneDayVolume }]}>
              <Order field="oneDayVolume" text={translate('coin_list_one_day_volume')} />
            </View>
            <View style={[columns.atEnd, { flex: flex.last_7D }]}>
              <Name>{translate('coin_list_seven_days')}</Name>
            </View>
          </>
        ) : (
          <View style={[columns.atEnd, { flex: flex.coinPrice }]}>
            <Order field="oneDayChange" text={translate('twenty_four_hour')} />
          </View>
        )}
        <View style={{ flex: flex.action }} />
      </View>
    </ListItemWrapper>
  );
}

/**
 * For columns that cannot order the list.
 */
const Name = ({ children }: { children: string }) => (
  <VText type="l5" color="text500">
    {children}
  </VText>
);

function Order({ field, text }: { field: AltcoinOrder; text: string }) {
  const dispatch = useDispatch();
  // Just one field orders the list at a time, so at most one button shows a direction.
  const isOn = useSelector(selectOrderField) === field;
  // Each field has a direction of its own in the state. It is read here even when the list is
  // ordered by the other field, but the button then gets `undefined` and shows none.
  const ascends = useSelector((state: RootState) => selectIsAscOrderOf(state, field));
  return (
    <View>
      <OrderButton
        testID={`order-${field}`}
        text={text}
        order={isOn ? (ascends ? 'ascending' : 'descending') : undefined}
        onPress={() => dispatch(updateFilterAndSort({ orderBy: field }))}
      />
    </View>
  );
}

/*
 * Draws the titles over the phone's rows. Both order buttons and the currency switch only dispatch
 * actions; the new order or currency comes back through the store. Where `fiatSupported` is false
 * the price title is plain text, as there is no second currency to turn to.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { tallTarget } from '@/ui/base/touchTarget';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { toggleDisplayUSDT } from '../actions';
import { selectSelectedFiat } from '../slice';
import { columns } from './columns';
import { OrderButton } from './OrderButton';

/** What the columns show: by two of them the list is ordered, and prices can be read in USDT. */
export function ListHeader({ fiatSupported }: { fiatSupported: boolean }) {
  const dispatch = useDispatch();
  // Built ahead of the branch below, so that `useSelector` runs on each render and both branches
  // show the same text.
  const price = (
    <VText type="l5" bold={fiatSupported} color={fiatSupported ? 'text800' : 'text500'}>
      {`${translate('price')} (${useSelector(selectSelectedFiat).toUpperCase()})`}
    </VText>
  );
  return (
    <View style={[columns.row, styles.head]}>
      <View style={columns.coin}>
        <OrderButton field="coin" text={translate('coin_list_label_coin')} />
      </View>
      <View style={columns.chart}>
        <OrderButton field="sevenDayChange" text={translate('coin_list_seven_days')} />
      </View>
      {fiatSupported ? (
        <Pressable role="button" onPress={() => dispatch(toggleDisplayUSDT())} style={[columns.row, styles.currency]}>
          {price}
          <Icon name="down-open-1" size={14} />
        </Pressable>
      ) : (
        price
      )}
    </View>
  );
}

/**
 * The 32 must match what `heightOf` gives for COIN_HEADER, since the list's height is summed from
 * there.
 */
const styles = StyleSheet.create({ head: { height: 32 }, currency: { gap: 2, ...tallTarget(16) } });

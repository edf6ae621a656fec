/*
 * Puts the current market price of the form's pair on one line, taken from the store and drawn by
 * ReversibleSwapRate. It shows nothing while a part of that price is missing.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { ReversibleSwapRate } from '../../ReversibleSwapRate';
import {
  selectSwapFormDestinationCoin,
  selectSwapFormInstantSwapRate,
  selectSwapFormOrderType,
  selectSwapFormSourceCoin,
} from '../state/selectors';

/** The price that the amount has now. */
export function InstantSwapRate() {
  const orderType = useSelector(selectSwapFormOrderType);
  const sourceCoin = useSelector(selectSwapFormSourceCoin);
  const destinationCoin = useSelector(selectSwapFormDestinationCoin);
  const rate = useSelector(selectSwapFormInstantSwapRate);
  // A limit order brings its own price, so only 'market' passes. A rate of 0, null or NaN fails
  // the truth test; Infinity, as a division by 0 gives, is truthy and needs isFinite to stop it.
  if (orderType !== 'market' || !rate || !Number.isFinite(rate) || !sourceCoin || !destinationCoin) return null;
  return (
    <View testID="instant-swap-rate" style={styles.line}>
      <VText color="text500">{`${translate('swap_market_price_label')}:`}</VText>
      <ReversibleSwapRate {...{ sourceCoin, destinationCoin }} swapRate={rate} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 44,
    marginTop: 8,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: COLORS.gray50,
  },
});

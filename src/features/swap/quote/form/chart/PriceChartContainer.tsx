/*
 * Shows the price chart in a bottom sheet and ties it to the store. In the app the sheet stays
 * mounted and is opened through its shared ref; on the website a store flag mounts it, and it
 * opens itself. `PriceChartEffect` loads the prices that are then read here by selector.
 */
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { isNativeApp, isTestEnv } from '@/platform/target';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { Button } from '@/ui/kit/Button';
import { selectSwapCreatePriceData } from '../../create';
import { useSwapCreateBottomSheetRef, useSwapCreateTimeWindow } from '../screen/createScreen';
import { setSwapFormShowChart } from '../state/actions';
import { selectSwapFormDestinationCoin, selectSwapFormShowChart, selectSwapFormSourceCoin } from '../state/selectors';
import { PriceChart } from './PriceChart';
import { PriceChartEffect } from './PriceChartEffect';

/** The sheet with the course of the price. On the website it is there once somebody wants to see it. */
export function PriceChartContainer() {
  const isWanted = useSelector(selectSwapFormShowChart);
  return (isNativeApp ? !isTestEnv : isWanted) ? <PriceChartView /> : null;
}

/** What the sheet holds beside the drawing: titles and buttons. */
const BESIDE = 340;

function PriceChartView() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  // Three quarters of the window: at 800 the sheet gets 600 and the drawing 600 - 340 = 260. At
  // 600 only 110 would be left, so the minimum of 160 holds and the content scrolls.
  const height = useWindowDimensions().height * 0.75;
  const sheet = useSwapCreateBottomSheetRef();
  const window = useSwapCreateTimeWindow();
  const token0 = useSelector(selectSwapFormSourceCoin) ?? '';
  const token1 = useSelector(selectSwapFormDestinationCoin) ?? '';
  const priceData = useSelector(selectSwapCreatePriceData);
  useEffect(() => {
    // On the website, being mounted is already the wish to see the chart. In the app this would
    // open the sheet unasked.
    if (!isNativeApp) sheet.current?.open();
  }, [sheet]);
  const showInFull = () => {
    sheet.current?.close();
    stateGo({ type: 'root.chart', query: { fromCoin: token0, toCoin: token1 } });
  };
  return (
    <BottomSheet
      ref={sheet}
      testID="price-chart"
      title={translate('swap_price_chart')}
      height={height}
      scroll
      onClose={() => {
        // Clearing the flag unmounts the view. If it stayed true, setting it again would change
        // nothing and the sheet would not reopen.
        if (!isNativeApp) dispatch(setSwapFormShowChart(false));
      }}
    >
      <PriceChartEffect />
      <View style={styles.body}>
        <PriceChart height={Math.max(160, height - BESIDE)} {...window} {...{ token0, token1, priceData }} />
        <Button type="light" size="small" fullWidth title={translate('chart_view_fullscreen')} onPress={showInFull} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ body: { gap: 16 } });

import { StyleSheet, View } from 'react-native';
import { ConfigProvider } from '@/ui/kit/config';
import { PriceChart } from './PriceChart';
import { chartBackground } from './records';

/** The page that the phone app shows in a web view: the chart that the app asked for, and nothing else. */
export function ChartAlone() {
  const settings = globalThis.chartSettings;
  if (!settings) return null;
  return (
    <ConfigProvider>
      <View style={[styles.page, { backgroundColor: chartBackground(settings.isDark) }]}>
        <PriceChart {...settings} />
      </View>
    </ConfigProvider>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

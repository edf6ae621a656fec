/*
 * Gives the price chart a page of its own with the toolbar on. The route match is handed down, so
 * the address can choose the pair, and one colour scheme serves page and chart alike; without one,
 * both are light.
 */
import { StyleSheet, useColorScheme, View } from 'react-native';
import type { PageModule, PageProps } from '@/core/location/records';
import { ChartWebViewContainer } from './ChartWebViewContainer';
import { chartBackground } from './records';

/** The large price chart, with its toolbar. */
export default function ChartPage({ match }: Pick<PageProps, 'match'>) {
  const colorScheme = useColorScheme();
  return (
    <View style={[styles.page, { backgroundColor: chartBackground(colorScheme === 'dark') }]}>
      <ChartWebViewContainer colorScheme={colorScheme} match={match} showToolbar />
    </View>
  );
}

export const words: PageModule['words'] = ['navigationMenu'];
export const scrolls: PageModule['scrolls'] = true;

const styles = StyleSheet.create({
  page: { flex: 1, minHeight: 480 },
});

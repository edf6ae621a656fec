import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { HEADER_TITLE } from '../defaultStackOptions';
import { HeaderBack } from './HeaderBack';
import { TopTradesButton } from './TopTradesButton';

/** A main screen that shows one of its things, such as one wallet: it looks like every page that was opened from another. */
export const getOpenedTabHeader = (): BottomTabNavigationOptions => ({
  title: '', // until the page says what it is called
  headerTitleStyle: HEADER_TITLE,
  headerTintColor: COLORS.white,
  headerStyle: { backgroundColor: COLORS.violet1000 },
  headerLeft: () => (
    <View style={styles.left}>
      <HeaderBack />
    </View>
  ),
  headerRight: () => (
    <View style={styles.right}>
      <TopTradesButton />
    </View>
  ),
});

const styles = StyleSheet.create({ left: { paddingLeft: 6 }, right: { paddingRight: 6 } });

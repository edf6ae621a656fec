/*
 * Sets two counters and the sound piece in one row, giving closeMenu to the counters only;
 * HeaderMain draws it just for signed-in users, and nothing here checks that again.
 */
import { StyleSheet, View } from 'react-native';
import { ActiveTradesCounter, NotificationCounter, SystemSound } from '../notifications';
import type { MenuProps } from './record';

/** What waits for the user, above the menu. */
export const MobileNotifications = ({ closeMenu }: Pick<MenuProps, 'closeMenu'>) => (
  <View style={styles.counters}>
    <NotificationCounter onBtnClick={closeMenu} />
    <ActiveTradesCounter onBtnClick={closeMenu} />
    <SystemSound />
  </View>
);

const styles = StyleSheet.create({ counters: { flexDirection: 'row', gap: 24, padding: 16 } });

import { Pressable, StyleSheet } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { SvgIcon } from '@/ui/base/SvgIcon';

const home = { type: 'root.landing', payload: { mode: 'home' } };

/** The exchange's name, and the way back to its front door. */
export const Logo = () => (
  <Pressable {...usePageLink(home)} accessibilityLabel="Vantorix" testID="menu-home" style={styles.target}>
    <SvgIcon name="zorv-white-logo" width={100} height={20} />
  </Pressable>
);

const styles = StyleSheet.create({ target: { height: 44, justifyContent: 'center' } });

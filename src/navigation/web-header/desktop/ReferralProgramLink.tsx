/*
 * Wraps the bonus box in a link to the entry's page; the entry's text serves as the accessible
 * name here, and of its target only `sref` is passed on, without a payload.
 */
import { Pressable, StyleSheet } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { ReferralBonusBox } from '@/ui/shared/ReferralBonusBox';
import type { MenuItem } from '../../menus/records';

/** What an invited friend brings, and the way to invite one. */
export const ReferralProgramLink = ({ item }: { item: MenuItem }) => (
  <Pressable {...usePageLink({ type: String(item.sref) })} accessibilityLabel={String(item.text)} style={styles.target}>
    <ReferralBonusBox />
  </Pressable>
);

const styles = StyleSheet.create({ target: { height: 44, justifyContent: 'center', paddingHorizontal: 8 } });

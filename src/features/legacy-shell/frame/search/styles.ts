/*
 * Styles that both search headers share: one row layout, a background for each of the two, and
 * buttons at least 44 wide and high.
 */
import { StyleSheet } from 'react-native';
import { TRANSPARENT_COLOR, WHITE_BACKGROUND_COLOR } from '../../core/constants';

export const styles = StyleSheet.create({
  navbar_container: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 8 },
  home_navbar: { backgroundColor: WHITE_BACKGROUND_COLOR },
  other_navbar: { backgroundColor: TRANSPARENT_COLOR },
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  search: { fontSize: 14, lineHeight: 20, fontWeight: '600' },
});

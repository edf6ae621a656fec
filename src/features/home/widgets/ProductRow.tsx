/*
 * Draws a pressable row with a sign, a title over a subtitle, and an arrow. The route goes through
 * usePageLink, whose props make the row a link, so callers pass a route and no handler.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import type { RouteAction } from '@/core/location/records';
import { disc } from '@/ui/base/disc';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

interface Props {
  icon: string;
  title: string;
  subtitle: string;
  to: RouteAction;
  testID?: string;
}

/** One product of the exchange, and the way to it. */
export const ProductRow = ({ icon, title, subtitle, to, testID }: Props) => (
  <Pressable testID={testID} {...usePageLink(to)} style={styles.row}>
    <View style={styles.sign}>
      <Icon name={icon} size={20} color="violet700" />
    </View>
    <View style={styles.words}>
      <VText bold>{title}</VText>
      <VText type="l5" color="text600">
        {subtitle}
      </VText>
    </View>
    <Icon name="chevron-right" size={16} color="violet700" />
  </Pressable>
);

/**
 * The words take the width between the sign and the arrow, which keeps the arrow at the right
 * edge. A sign 36 high with 12 of padding above and below gives 60, the height
 * ProductWidgetContainer keeps free.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    padding: 12,
    borderRadius: 4,
    backgroundColor: COLORS.violet40,
  },
  sign: { ...disc(36), backgroundColor: COLORS.violet100 },
  words: { flex: 1 },
});

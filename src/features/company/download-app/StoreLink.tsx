/*
 * Draws a dark badge with a download icon and a title, all of it wrapped in an external link. The
 * link is given the variant `none`, and the look comes from the badge's own styles. The minimum
 * height of 48 lets longer titles grow the badge.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';

export const StoreLink = ({ href, title }: { href: string; title: string }) => (
  <ExternalLink href={href} variant="none">
    <View style={styles.badge}>
      <Icon name="download" size={20} color="white" />
      <VText type="h6" color="white">
        {title}
      </VText>
    </View>
  </ExternalLink>
);

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderRadius: 4,
    backgroundColor: COLORS.violet1000,
  },
});

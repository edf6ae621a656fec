import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import type { RouteAction } from '@/core/location/records';
import { Surface } from '@/ui/base/Surface';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { BetaTag, NewTag } from '../menu/tags';

interface MenuRowProps {
  icon?: string;
  text: ReactNode;
  to: RouteAction;
  isNew?: boolean;
  isBeta?: boolean;
  /** Stands at the end of the row. */
  extra?: ReactNode;
}

/** A page in a menu of the header. It is a link too: it can be opened beside the page that one reads. */
export const MenuRow = ({ icon, text, to, isNew, isBeta, extra }: MenuRowProps) => (
  <Surface {...usePageLink(to)} role="menuitem" hoverColor={COLORS.gray100} style={styles.row}>
    {icon && <Icon name={icon} size={20} color="primaryA" />}
    <VText numberOfLines={1} style={styles.text}>
      {text}
    </VText>
    <View style={styles.tags}>
      {isNew && <NewTag />}
      {isBeta && <BetaTag />}
      {extra}
    </View>
  </Surface>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44, paddingHorizontal: 16 },
  text: { flexShrink: 1 },
  tags: { flexDirection: 'row', gap: 6 },
});

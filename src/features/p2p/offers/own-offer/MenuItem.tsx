/*
 * Draws one entry of an offer's menu, and on a press hands the offer together with the entry's id
 * to the callback.
 */
import { StyleSheet } from 'react-native';
import { Surface } from '@/ui/base/Surface';
import { Icon } from '@/ui/classic/Icon';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import type { OwnOffer } from '../records';

interface MenuItemProps<Id> {
  id: Id;
  icon: string;
  title: string;
  offer: OwnOffer;
  onPressItem(offer: OwnOffer, id: Id): void;
}

/**
 * `extends string` lets the compiler infer the literal ids, so a handler that takes only certain
 * ids is checked against them. It also keeps the type parameter from being read as a JSX tag.
 */
export const MenuItem = <Id extends string>({ id, icon, title, offer, onPressItem }: MenuItemProps<Id>) => (
  <Surface role="menuitem" hoverColor={COLORS.violet40} onPress={() => onPressItem(offer, id)} style={styles.item}>
    <Icon icon={icon} size={17} color="text700" />
    <VText selectable={false}>{title}</VText>
  </Surface>
);

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, minWidth: 160, paddingHorizontal: 16 },
});

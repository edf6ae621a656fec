/*
 * Shows the chosen payment method with an icon for changing it, and the chosen items as chips that
 * can be removed one by one. DisplayInlineSelectedItem draws the frame and passes the props it
 * does not use itself on to ChosenItems, which also works alone. Nothing is kept here: a press
 * only calls the parent, which has to pass the new items.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { beforeValue, translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

interface RemoveItemProps {
  value: string;
  name: string;
  onClick(value: string): void;
}

/**
 * The name is part of the accessibility label, so that a screen reader can tell the icons of
 * several chips apart. The value, not the name, is what goes to onClick.
 */
const RemoveItem = ({ value, name, onClick }: RemoveItemProps) => (
  <Icon
    icon="close"
    size={16}
    color="text600"
    accessibilityLabel={`${beforeValue(translate('delete'))}${name}`}
    onClick={() => onClick(value)}
  />
);

const ChangeItem = ({ onClick }: { onClick(): void }) => (
  <Icon
    testID="change-payment-method"
    icon="refresh"
    size={20}
    color="primaryA"
    accessibilityLabel={translate('offers_change')}
    onClick={onClick}
  />
);

interface ChosenItemsProps {
  /**
   * Each item is also the key of its chip, so none may occur twice. An empty list renders no row
   * at all.
   */
  items: string[];
  /**
   * Changes only what is shown; onRemove still gets the item itself. Without it the item is shown
   * as it is.
   */
  nameOf?(item: string): string;
  onRemove(item: string): void;
}

/** What was chosen, each with a way to take it back. */
export const ChosenItems = ({ items, nameOf = String, onRemove }: ChosenItemsProps) =>
  items.length > 0 && (
    <View style={styles.items}>
      {items.map(item => (
        <View key={item} style={styles.item}>
          <VText color="violet700" style={styles.name}>
            {nameOf(item)}
          </VText>
          <RemoveItem value={item} name={nameOf(item)} onClick={onRemove} />
        </View>
      ))}
    </View>
  );

interface DisplayInlineSelectedItemProps extends ChosenItemsProps {
  name: string;
  onChange(): void;
  /** Stands where there is nothing chosen yet. */
  children?: ReactNode;
}

/** The chosen payment method with its banks, cards or services. */
export const DisplayInlineSelectedItem = ({ name, onChange, children, ...chosen }: DisplayInlineSelectedItemProps) => (
  <View style={styles.frame}>
    <View style={styles.method}>
      <VText bold>{name}</VText>
      <ChangeItem onClick={onChange} />
    </View>
    <ChosenItems {...chosen} />
    {children}
  </View>
);

/**
 * A long name shrinks within its chip, which leaves room for the close icon, and chips that do not
 * fit in one row wrap to the next.
 */
const styles = StyleSheet.create({
  frame: { gap: 8, padding: 12, borderWidth: 1, borderColor: COLORS.gray200, borderRadius: 4 },
  method: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 24 },
  items: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: COLORS.violet50,
  },
  name: { flexShrink: 1 },
});

/*
 * Gives translated texts their bulleted and numbered lists. `Ul` draws its items as they are,
 * while `Ol` clones each one to hand it its number. `Li` draws the number if it has one and a
 * bullet if not, so the same item serves both lists.
 */
import { Children, cloneElement, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AutoStackedInlineList } from '@/ui/components/AutoStackedInlineList';
import { VText } from '@/ui/components/VText';

interface ItemProps {
  /** Its place in a numbered list, set by `Ol`. */
  number?: number;
  children: ReactNode;
}

interface ListProps {
  testID?: string;
  /**
   * Elements only: `cloneElement` in `Ol` throws on `null`, so an item cannot be left out with
   * `&&`. A fragment would count as one item.
   */
  children: ReactElement<ItemProps> | ReactElement<ItemProps>[];
}

/** A bulleted list. */
export const Ul = ({ testID, children }: ListProps) => (
  <View testID={testID} style={styles.list}>
    {children}
  </View>
);

/** A numbered list. */
export const Ol = ({ testID, children }: ListProps) => (
  <View testID={testID} style={styles.list}>
    {Children.map(children, (item, index) => cloneElement(item, { number: index + 1 }))}
  </View>
);

/**
 * Zero would count as no number; `Ol` begins at 1.
 */
export const Li = ({ number, children }: ItemProps) => (
  <AutoStackedInlineList alignItems="flex-start" itemSpacing={number ? 'xs' : 'md'}>
    <AutoStackedInlineList.Item shrink={false}>
      <VText size={number ? 16 : 18}>{number ? `${number}.` : '•'}</VText>
    </AutoStackedInlineList.Item>
    <AutoStackedInlineList.Item>
      <VText size={16}>{children}</VText>
    </AutoStackedInlineList.Item>
  </AutoStackedInlineList>
);

const styles = StyleSheet.create({ list: { marginLeft: 20 } });

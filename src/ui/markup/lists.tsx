import { Children, cloneElement, type ReactElement, type ReactNode, useContext, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { VTextContext } from '@/ui/base/VTextContext';
import { AutoStackedInlineList } from '../classic/AutoStackedInlineList';
import { PlainText } from '../classic/PlainText';

interface ItemProps {
  /** Its place in a numbered list, set by `Ol`. */
  number?: number;
  children: ReactNode;
}

interface ListProps {
  testID?: string;
  children: ReactElement<ItemProps> | ReactElement<ItemProps>[];
}

/** A bulleted list. */
export function Ul({ testID, children }: ListProps) {
  const around = useContext(VTextContext);
  // A list stands in the middle of a text, but its items are lines of their own and do not flow with the words before.
  const inside = useMemo(() => ({ ...around, hasAncestor: false }), [around]);
  return (
    <View style={styles.ownLines}>
      <View testID={testID} style={styles.list}>
        <VTextContext value={inside}>{children}</VTextContext>
      </View>
    </View>
  );
}

/** A numbered list. */
export const Ol = ({ testID, children }: ListProps) => (
  <Ul testID={testID}>{Children.map(children, (item, index) => cloneElement(item, { number: index + 1 }))}</Ul>
);

export const Li = ({ number, children }: ItemProps) => (
  <AutoStackedInlineList alignItems="flex-start" itemSpacing={number ? 'xs' : 'md'}>
    <AutoStackedInlineList.Item shrink={false}>
      <PlainText size={number ? 16 : 18} style={styles.marker}>
        {number ? `${number}.` : '•'}
      </PlainText>
    </AutoStackedInlineList.Item>
    <AutoStackedInlineList.Item>
      <PlainText>{children}</PlainText>
    </AutoStackedInlineList.Item>
  </AutoStackedInlineList>
);

const styles = StyleSheet.create({
  // A short list would else stand beside the words before it.
  ownLines: { width: '100%' },
  list: { marginLeft: 20 },
  // Larger than the words beside it, on the same line.
  marker: { lineHeight: 20 },
});

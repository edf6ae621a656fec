/*
 * Supplies the written parts of a catalogue page: its heading, a line showing how the component is
 * used, the frame for the live example and a table of props. The usage line and the table are both
 * made from the same prop items, so they list the same names in the same order.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseHeading } from '@/ui/base/BaseHeading';
import { Card } from '@/ui/kit/Card';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import type { PropItems } from './page';

/** The heading of a page. */
export const About = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.about}>
    <BaseHeading level={1} look={2}>
      {title}
    </BaseHeading>
    {children && (
      <VText type="l2" color="text500">
        {children}
      </VText>
    )}
  </View>
);

/**
 * Stands one level below the page's title and heads the cards, those of the panel and the log
 * included.
 */
export const Subtitle = ({ children }: { children: string }) => (
  <BaseHeading level={2} look={4}>
    {children}
  </BaseHeading>
);

/**
 * A plain function that returns an element, used for the usage line and for the names of props.
 */
const code = (text: string) => (
  <VText type="l4" style={styles.code}>
    {text}
  </VText>
);

/** How the component is written. */
export const Source = ({ items, element }: { items: PropItems; element: string }) => {
  const names = Object.keys(items);
  // A small first letter marks a function, written as a call: useThing with a and b gives
  // useThing(a, b). Anything else is written as a tag, and one without props becomes just the name
  // between the brackets.
  const isFunction = /^[a-z]/.test(element);
  return (
    <View style={styles.source}>
      {code(
        isFunction
          ? `${element}(${names.join(', ')})`
          : `<${[element, ...names.map(name => `${name}={…}`)].join(' ')} />`,
      )}
    </View>
  );
};

export const TryItOut = ({ children }: { children: ReactNode }) => (
  <Card size="lg" style={styles.example}>
    {children}
  </Card>
);

/** What each prop takes. */
export const PropDoc = ({ items, element }: { items: PropItems; element: string }) =>
  Object.keys(items).length === 0 ? null : (
    <Card>
      <Subtitle>{`Props of ${element}`}</Subtitle>
      {Object.entries(items).map(([name, entry]) => {
        // An entry is either a type alone or a type with its values. Wrapping the bare string in
        // an array leaves values undefined, so that column is dropped. Listed values go through
        // String first, because join alone would turn undefined into an empty gap.
        const [type, values] = typeof entry === 'string' ? [entry] : entry;
        return (
          <View key={name} style={styles.prop}>
            <View style={styles.name}>{code(name)}</View>
            <VText type="l4" color="text500" style={styles.type}>
              {type}
            </VText>
            {values && (
              <VText type="l4" numberOfLines={3} style={styles.values}>
                {typeof values === 'string' ? values : values.map(String).join(', ')}
              </VText>
            )}
          </View>
        );
      })}
    </Card>
  );

/**
 * This wrapper and the next add no look of their own; they only group what is put inside.
 */
export const Example = ({ children }: { children: ReactNode }) => <View>{children}</View>;
export const Section = ({ children }: { children: ReactNode }) => <View>{children}</View>;

/**
 * The columns of a prop's row have minimum or base widths and may wrap, so on a narrow card the
 * values move below the name and type.
 */
const styles = StyleSheet.create({
  about: { gap: 4, marginBottom: 16 },
  code: { fontFamily: 'monospace' },
  source: { padding: 16, marginBottom: 12, borderRadius: 4, backgroundColor: COLORS.gray100 },
  example: { minHeight: 120 },
  prop: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: COLORS.gray100,
  },
  name: { minWidth: 160 },
  type: { width: 100 },
  values: { flexShrink: 1, flexGrow: 1, flexBasis: 160 },
});

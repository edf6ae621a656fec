/*
 * Lays out payment facts as rows of title and value with lines between them. EmbeddedView drops
 * the absent rows, Row places the title, the value and what belongs below it, and Value decides
 * whether the value can be copied. What is copied comes from copyOptions, so it may differ from
 * what is shown.
 */
import { StyleSheet, View } from 'react-native';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import type { DetailsRow } from './detailsRow';

/**
 * Titles have to differ within one list, because a title serves as the key of its row; a row
 * without one falls back to its position.
 */
interface EmbeddedViewProps {
  /** An absent one is passed over. */
  rows: (DetailsRow | null | undefined | false)[];
}

/** Facts to be typed into a banking app: each can be copied alone. */
export const EmbeddedView = ({ rows }: EmbeddedViewProps) => (
  <View style={styles.frame}>
    <View style={styles.list}>{rows.map((row, at) => row && <Row key={row.title ?? at} {...row} />)}</View>
  </View>
);

/**
 * The fields not named here stay together in value and go on to Value, with the title as the name
 * of what is copied.
 */
const Row = ({ title, extraComponent, standsOut, ...value }: DetailsRow) => (
  <View style={[styles.row, !title && styles.alone, standsOut && styles.yellow]}>
    {title && (
      <VText color={standsOut ? 'text900' : 'text500'} style={styles.title}>
        {title}
      </VText>
    )}
    <View style={title && styles.value}>
      <Value title={title} {...value} />
      {extraComponent && <View style={value.copiable && styles.besideIcon}>{extraComponent}</View>}
    </View>
  </View>
);

function Value({ title, data, dataCustomProps, copiable, copyOptions }: DetailsRow) {
  // Only a string gets the text style and dataCustomProps. Any other node is rendered as given, so
  // it has to bring its own text element.
  const isText = typeof data === 'string';
  const shown = isText ? (
    <VText bold align="right" {...dataCustomProps}>
      {data}
    </VText>
  ) : (
    data
  );
  // The copiable flag is not enough by itself: without copyOptions there is no value to copy.
  if (!copiable || !copyOptions) return shown;
  // Copying is off, but the margin keeps the value in line with the rows that have an icon.
  if (copyOptions.disabled) return <View style={styles.besideIcon}>{shown}</View>;
  // The testID is made from the field's name: BANK_NAME would become bank-name.
  return (
    <CopiableArea
      inline
      align="right"
      textTruncate={false}
      value={copyOptions.value}
      name={title}
      testID={copyOptions.name?.toLowerCase().replaceAll('_', '-')}
    >
      {shown}
    </CopiableArea>
  );
}

/**
 * The list is pulled up by the width of a row's top border, and the frame cuts off what sticks
 * out. A thicker border needs a larger pull.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // Above the first row there is no line.
  list: { marginTop: -1 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
    rowGap: 8,
    minHeight: 48,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: COLORS.gray100,
  },
  alone: { justifyContent: 'center' },
  yellow: { backgroundColor: COLORS.yellow50 },
  title: { flexShrink: 0, maxWidth: '45%' },
  value: { flexShrink: 1, flexGrow: 1, alignItems: 'flex-end' },
  // The values end in one line, with the icon for copying behind them or without.
  besideIcon: { marginRight: 26 },
});

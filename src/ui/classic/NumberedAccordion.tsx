/*
 * Draws a list of titled rows whose content unfolds under the title. The list holds the open state
 * as an array of titles; a row only receives whether it is open and reports through onChange the
 * state it wants. The handler in the list then works out the new array and tells the caller. A
 * title is both the React key and the identity of an open row, so titles must be unique within the
 * items: two equal ones would open together.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { isWeb } from '@/platform/target';
import type { NumberedAccordionItem } from '../base/props';
import { COLORS } from '../kit/config/colors';
import { Collapse } from './Collapse';
import { HtmlView } from './HtmlView';
import { Numbered, OFFSET } from './Numbered';
import { PlainText } from './PlainText';
import { VTextWrapper } from './VTextWrapper';

export interface NumberedAccordionProps {
  items: NumberedAccordionItem[];
  multiple?: boolean;
  indexSize?: 'sm' | 'md' | 'lg';
  onItemToggle?(item: NumberedAccordionItem): void;
  /**
   * Works on the web only. The pointer opens a row, but leaving the row doesn't close it.
   */
  hasHoverOpen?: boolean;
  /**
   * Lines the content up with the title: at size md the ring of 32 and the gap of 12 give the
   * offset of 44.
   */
  hasOffsetContent?: boolean;
  /** Counted from 1. */
  defaultActive?: number;
  testID?: string;
}

/** Numbered steps or questions whose answers unfold, one at a time unless several may stay open. */
export function NumberedAccordion({
  items,
  multiple,
  indexSize,
  onItemToggle,
  hasHoverOpen,
  hasOffsetContent,
  defaultActive,
  testID,
}: NumberedAccordionProps) {
  // The initializer runs on the first render only, so a later change of these props opens nothing.
  // An item's own isActive, even false, wins over defaultActive.
  const [opened, setOpened] = useState(() =>
    items.filter((item, index) => item.isActive ?? index + 1 === defaultActive).map(({ title }) => title),
  );
  const change = (item: NumberedAccordionItem, isOpen: boolean) => {
    // Taking the title out first keeps it from standing twice when a hover opens a row that is
    // open already. Without multiple, ['A'] becomes ['B'] when B opens.
    const others = multiple ? opened.filter(title => title !== item.title) : [];
    setOpened(isOpen ? [...others, item.title] : others);
    onItemToggle?.(item);
  };
  return (
    <View testID={testID}>
      {items.map((item, index) => (
        <Item
          key={item.title}
          indexSize={indexSize}
          hasOffsetContent={hasOffsetContent}
          hasHoverOpen={hasHoverOpen}
          {...item}
          isOpen={opened.includes(item.title)}
          isLast={index === items.length - 1}
          onChange={isOpen => change(item, isOpen)}
        />
      ))}
    </View>
  );
}

interface ItemProps extends NumberedAccordionItem {
  isOpen: boolean;
  isLast: boolean;
  onChange(isOpen: boolean): void;
}

/**
 * The number in the disc is the item's own index, not its position in the array.
 */
const Item = ({
  index,
  title,
  content,
  hasHtmlFormat,
  indexSize = 'md',
  hasOffsetContent,
  hasHoverOpen,
  isOpen,
  isLast,
  onChange,
}: ItemProps) => (
  <View style={[styles.item, !isLast && styles.divided]}>
    <Pressable
      testID="accordion-item-title"
      role="button"
      aria-expanded={isOpen}
      onPress={() => onChange(!isOpen)}
      onHoverIn={isWeb && hasHoverOpen ? () => onChange(true) : undefined}
      style={styles.title}
    >
      <Numbered index={index} isActive={isOpen} size={indexSize} bgNumbered="primary" />
      <PlainText size={16} bold style={styles.words}>
        {title}
      </PlainText>
    </Pressable>
    <Collapse open={isOpen} duration={300}>
      <View style={[styles.content, hasOffsetContent && { marginLeft: OFFSET[indexSize] }]}>
        {hasHtmlFormat ? <HtmlView htmlString={String(content)} /> : <VTextWrapper size={16}>{content}</VTextWrapper>}
      </View>
    </Collapse>
  </View>
);

const styles = StyleSheet.create({
  item: { paddingVertical: 8 },
  divided: { borderBottomWidth: 1, borderBottomColor: COLORS.gray100 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  words: { flexShrink: 1 },
  content: { paddingVertical: 8 },
});

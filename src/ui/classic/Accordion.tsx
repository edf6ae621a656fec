/*
 * Draws a list of items that open and close, remembering the open ones by position in the list. A
 * press first updates that state through `toggle` and then reports the item to the caller. Because
 * positions are stored, reordering `items` leaves the same places open, not the same questions.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { AccordionItem } from '../base/AccordionItem';
import { VTextWrapper } from './VTextWrapper';

export interface AccordionProps {
  items: { title: ReactNode; content: ReactNode }[];
  /** Several may be open at once. */
  multiple?: boolean;
  /**
   * Called on closing as well as on opening, without telling which it was.
   */
  onItemClick?(item: { title: ReactNode; content: ReactNode }): void;
  testID?: string;
}

/** Questions whose answers unfold. */
export function Accordion({ items, multiple = false, onItemClick, testID }: AccordionProps) {
  const [opened, setOpened] = useState<number[]>([]);
  const toggle = (index: number) => {
    // With `multiple`, [0, 2] and a press on 2 gives [0], and a press on 1 gives [0, 2, 1].
    // Without it, the result is [index] or [].
    const others = multiple ? opened.filter(one => one !== index) : [];
    setOpened(opened.includes(index) ? others : [...others, index]);
  };
  return (
    <View testID={testID}>
      {items.map((item, index) => (
        <AccordionItem
          key={index}
          isOpen={opened.includes(index)}
          onToggle={() => {
            toggle(index);
            onItemClick?.(item);
          }}
          title={
            <VTextWrapper size={16} bold>
              {item.title}
            </VTextWrapper>
          }
        >
          <VTextWrapper size={16}>{item.content}</VTextWrapper>
        </AccordionItem>
      ))}
    </View>
  );
}

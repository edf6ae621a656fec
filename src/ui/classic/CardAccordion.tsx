/*
 * Draws a card around a single `AccordionItem` and keeps its open state here. It starts closed,
 * and a parent hears of presses but can't open or close it.
 */
import { Children, type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccordionItem } from '../base/AccordionItem';
import type { PressHandler } from '../base/props';
import { COLORS } from '../kit/config/colors';

export interface CardAccordionProps {
  title: ReactElement;
  content: ReactElement;
  /**
   * Stand outside the folding part, so they show when the card is closed too. `Children.toArray`
   * gives the elements keys.
   */
  actionButtons?: ReactElement[];
  /**
   * Runs on closing as well as on opening, with the press event and not the new state.
   */
  onItemClick?: PressHandler;
  multiple?: boolean;
  testID?: string;
}

/** One card that unfolds, with what can be done about it below. */
export function CardAccordion({ title, content, actionButtons, onItemClick, testID }: CardAccordionProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View testID={testID} style={styles.card}>
      <AccordionItem
        isOpen={isOpen}
        isSmall
        title={title}
        onToggle={event => {
          setOpen(!isOpen);
          onItemClick?.(event);
        }}
      >
        {content}
      </AccordionItem>
      {actionButtons && <View style={styles.buttons}>{Children.toArray(actionButtons)}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
});

/*
 * Draws one entry of a page bar as a link or a button, depending on its props. Strings and numbers
 * are wrapped in a text that shows the selection; other nodes are drawn as they are and must show
 * it themselves.
 */
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, StyleSheet } from 'react-native';
import { takesPress } from '@/core/location/pageLink';
import { PlainText } from '../classic/PlainText';
import { COLORS } from '../kit/config/colors';
import { isHovered } from './pressState';

interface PageItemProps {
  value: ReactNode;
  isSelected?: boolean;
  /**
   * Without it the entry is disabled and has the role of a button, even when `href` is given.
   */
  onClick?: () => void;
  /** Where the page has an address of its own: it is a link then, also to search engines. */
  href?: string;
  /**
   * What screen readers say in place of `value`, needed where that is only an icon.
   */
  label?: string;
  testID?: string;
}

/** One page, or one step, of a page bar. */
export const PageItem = ({ value, isSelected = false, onClick, href, label, testID }: PageItemProps) => (
  <Pressable
    testID={testID}
    {...(onClick && href ? ({ role: 'link', href } as PressableProps) : { role: 'button' })}
    aria-label={label}
    {...(isSelected && current)}
    disabled={!onClick}
    onPress={event => (!href || takesPress(event)) && onClick?.()}
    style={state => [styles.item, onClick && isHovered(state) && styles.hovered, isSelected && styles.selected]}
  >
    {typeof value === 'string' || typeof value === 'number' ? (
      <PlainText bold={isSelected} color={isSelected ? 'primaryA' : 'text700'} webSelectable={false}>
        {value}
      </PlainText>
    ) : (
      value
    )}
  </Pressable>
);

/**
 * Spread only into the selected entry, so that the others carry no `aria-current` at all.
 */
const current = { 'aria-current': 'page' } as PressableProps;

const styles = StyleSheet.create({
  item: {
    minWidth: 36,
    height: 44,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
  },
  hovered: { backgroundColor: COLORS.gray100 },
  selected: { backgroundColor: COLORS.violet100 },
});

/*
 * Draws a pressable label with an arrow after it. Whether the menu is open is decided outside: a
 * press calls `openDropdown`, and `isOpen` goes to `useOpener` together with the label, without
 * changing the arrow or the colours chosen here.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useOpener } from '../base/menu/useOpener';
import { tallTarget } from '../base/touchTarget';
import { IconWithText } from './IconWithText';
import { sizeMap } from './selectSizes';
import { VTextWrapper } from './VTextWrapper';

export interface ToggleTextProps {
  size?: 'xs' | 'md' | 'lg';
  label?: ReactNode;
  bold?: boolean;
  /** Light text on dark. */
  negative?: boolean;
  openDropdown(): void;
  isOpen?: boolean;
}

/** A text that opens a menu. */
export function ToggleText({ size = 'md', label, bold, negative, openDropdown, isOpen }: ToggleTextProps) {
  // The first entry of the tuple is skipped; the second sizes the arrow, the third the words.
  const [, iconSize, textSize] = sizeMap[size];
  return (
    <Pressable {...useOpener(isOpen, label)} onPress={openDropdown} style={[tallTarget(20), styles.toggle]}>
      <IconWithText reverse icon="down-dir" iconProps={{ size: iconSize, color: negative ? 'white' : 'secondary' }}>
        <VTextWrapper size={textSize} color={negative ? 'white' : 'base'} bold={bold} webSelectable={false}>
          {label}
        </VTextWrapper>
      </IconWithText>
    </Pressable>
  );
}

const styles = StyleSheet.create({ toggle: { alignSelf: 'flex-start' } });

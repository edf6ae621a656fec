/*
 * Wraps a row's content in a padded white surface with a coloured bar of 4 pixels at its left
 * edge. The press itself is handled by the surface.
 */
import type { ReactNode } from 'react';
import { colorValue } from '../base/palette';
import type { PressHandler } from '../base/props';
import { Surface } from '../base/Surface';
import { VTextWrapper } from './VTextWrapper';

export interface RowWithThickLeftBorderProps {
  /**
   * Left out, the row also gets no hover colour, so it doesn't look as if it could be pressed.
   */
  onClick?: PressHandler;
  /** A button inside does the same. */
  isShortcut?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** A row of a list, marked at its left edge. */
export const RowWithThickLeftBorder = ({ onClick, isShortcut, testID, children }: RowWithThickLeftBorderProps) => (
  <Surface
    testID={testID}
    onPress={onClick}
    isShortcut={isShortcut}
    hoverColor={onClick && colorValue('violet40')}
    style={{
      padding: 12,
      borderLeftWidth: 4,
      borderLeftColor: colorValue('primaryA'),
      backgroundColor: colorValue('white'),
    }}
  >
    <VTextWrapper>{children}</VTextWrapper>
  </Surface>
);

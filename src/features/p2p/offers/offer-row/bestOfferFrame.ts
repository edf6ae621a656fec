/*
 * Holds what the drawings of a best offer have in common: their props, the ID of the row, how it
 * is pressed and how its card looks.
 */
import { StyleSheet } from 'react-native';
import { colorValue } from '@/ui/base/palette';
import type { OfferBodyProps } from './OfferBody';

export interface BestOfferDrawingProps extends OfferBodyProps {
  btnTradeTitle: string;
  /**
   * Takes the press from the row and disables the button, which stays in sight.
   */
  blacklisted?: boolean;
  isLgScreen: boolean;
}

/**
 * The tests find the row by this ID to press it outside the button.
 */
export const ID = 'best-offers-list-item';

/** A press anywhere does the same as the button. */
export const pressArea = ({ onClick, blacklisted }: BestOfferDrawingProps) => ({
  onPress: blacklisted ? undefined : onClick,
  isShortcut: true,
});

export const styles = StyleSheet.create({
  card: {
    padding: 16,
    borderRadius: 4,
    backgroundColor: colorValue('white'),
    boxShadow: '0 1px 3px rgba(39,19,58,0.08)',
  },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  line: { borderTopWidth: 1, borderStyle: 'dashed', borderColor: colorValue('gray200') },
  inLine: { padding: 16, backgroundColor: colorValue('white') },
});

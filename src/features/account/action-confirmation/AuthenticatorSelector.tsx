/*
 * Draws one choice of a radio group as a tile with an icon and a label. It holds no state: the
 * caller says whether it is selected and is told the name when it is pressed. The generic name
 * keeps the caller's own union type.
 */
import { Pressable, StyleSheet } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

interface Props<Name> {
  selected: boolean;
  onSelect: (name: Name) => void;
  /** Names the icon too. */
  authenticatorName: Name;
  /**
   * Shown as it is, so it must be translated already.
   */
  label: string;
}

/** One way of confirming. */
export const AuthenticatorSelector = <Name extends string>({
  selected,
  onSelect,
  authenticatorName,
  label,
}: Props<Name>) => (
  <Pressable
    testID={`authenticator-selector ${authenticatorName}`}
    role="radio"
    aria-checked={selected}
    onPress={() => onSelect(authenticatorName)}
    style={[styles.way, selected && styles.selected]}
  >
    <Icon name={authenticatorName} size={32} color={selected ? 'primaryA' : 'text500'} />
    <VText bold={selected} style={styles.words}>
      {label}
    </VText>
  </Pressable>
);

/**
 * In a wrapping row with a gap of 12, two tiles need 2 * 200 + 12 = 412 of width; on less, the
 * second goes below the first.
 */
const styles = StyleSheet.create({
  way: {
    // On phones one below the other: long names need the width.
    flexGrow: 1,
    flexBasis: 200,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: COLORS.gray200,
    backgroundColor: COLORS.white,
  },
  selected: { borderColor: COLORS.primaryA, backgroundColor: COLORS.violet40 },
  words: { flexShrink: 1 },
});

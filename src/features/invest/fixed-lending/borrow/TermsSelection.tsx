/*
 * Offers the loan terms as a dropdown or, where there is room, as a row of buttons. It keeps no
 * selection of its own: the chosen term comes in and a pick goes out, so the mark moves only when
 * the parent passes the new term back.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { COLORS } from '@/ui/kit/config/colors';
import { useSmScreen } from '@/ui/kit/config/screens';
import { Dropdown } from '@/ui/kit/Dropdown';
import { VText } from '@/ui/kit/VText';
import type { Term } from '../records';

interface Props {
  /**
   * Readonly, so a constant list can be passed without a copy.
   */
  terms: readonly Term[];
  selectedTerm: Term;
  onTermSelect(term: Term): void;
}

/** How many days a loan runs. */
export function TermsSelection({ terms, selectedTerm, onTermSelect }: Props) {
  // The hook stands left of && so that it is not skipped. A native app gets the dropdown whatever
  // its screen size.
  const hasRoom = useSmScreen() && !isNativeApp;
  if (!hasRoom)
    return (
      <Dropdown
        options={terms.map(term => ({ label: translate('fixed_lending_days', { count: term }), value: term }))}
        value={selectedTerm}
        onSelect={onTermSelect}
        testID="loan-term"
      />
    );
  // The roles and aria-checked tell a screen reader what the colours tell the eye: one choice out
  // of several.
  return (
    <View role="radiogroup" aria-label={translate('fixed_lending_term')} style={styles.terms}>
      {terms.map(term => {
        const isSelected = term === selectedTerm;
        return (
          <Pressable
            key={term}
            testID={`btn-${term}-days`}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onTermSelect(term)}
            style={[styles.term, isSelected && styles.selected]}
          >
            <VText bold align="center" color={isSelected ? 'primaryA' : 'text600'}>
              {translate('fixed_lending_days', { count: term })}
            </VText>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  terms: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  term: { flexGrow: 1, minHeight: 44, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 4 },
  selected: { backgroundColor: COLORS.gray100 },
});

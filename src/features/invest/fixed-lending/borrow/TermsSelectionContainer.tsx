/*
 * Ties the choice of a term to the store, where the current one is read and a pick is sent. The
 * term is not a form field, so LendingInfoCard can read it without the form.
 */
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { setFixedLendingTerm } from '../actions';
import { useFixedLending } from '../hooks';
import { TERMS } from '../records';
import { TermsSelection } from './TermsSelection';

export function TermsSelectionContainer() {
  const dispatch = useDispatch();
  return (
    <View style={{ gap: 8 }}>
      <VText bold>{translate('fixed_lending_term')}</VText>
      <TermsSelection
        terms={TERMS}
        selectedTerm={useFixedLending().term}
        onTermSelect={term => dispatch(setFixedLendingTerm(term))}
      />
    </View>
  );
}

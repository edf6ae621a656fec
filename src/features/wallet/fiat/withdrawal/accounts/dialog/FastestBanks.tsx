/*
 * Asks for the bank names when it appears and whenever the currency or the way of payment changes.
 * The answer comes through a callback into local state, not through the store.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { inSeries, translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { type AccountKind, fetchBestBankNames } from '../actions';

/** At which banks money arrives soonest, for those who have accounts at several. */
export function FastestBanks({ currency, withdrawalType }: AccountKind) {
  const dispatch = useDispatch();
  const [names, setNames] = useState<string[]>([]);
  useEffect(() => {
    // The answer is a list of names only when `isKnown` is true; otherwise it is the failure,
    // which is left unshown, as this is just a hint.
    const callback = (isKnown: boolean, answer: unknown) => isKnown && setNames(answer as string[]);
    dispatch(fetchBestBankNames({ currency, withdrawal_type: withdrawalType, callback }));
  }, [dispatch, currency, withdrawalType]);
  if (names.length === 0) return null;
  return (
    <VText type="l4" color="text500">
      {translate('fiat_withdrawal_fastest_banks', { banks: inSeries(names) })}
    </VText>
  );
}

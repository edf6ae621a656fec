import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { bankVerification } from '../slice';
import { getWarningKey } from './getWarningKey';

/** What came of the last try. Whoever has given another name since has read why it was refused. */
export function FormMessages({ isNewTry = false }) {
  const { error, message, rejectedReason, rejectedCount, maxMismatched } = useSelector(
    bankVerification.select,
  ).bankVerification;
  // The warnings count to three. Where the exchange allows another number of tries, what is left of them decides.
  const warning = rejectedCount > 0 && translate(getWarningKey(rejectedCount + 3 - (maxMismatched || 3)));
  return (
    <>
      {(isNewTry ? [error, message] : [error, rejectedReason, warning, message]).map(
        text =>
          text && (
            <AlertSection key={text} hideCloseBtn type={text === message ? 'info' : 'warning'}>
              {text}
            </AlertSection>
          ),
      )}
    </>
  );
}

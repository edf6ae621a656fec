/*
 * Leads from the agreement through the Passbase dialog to handing in the key it returns. The key
 * goes through useProof to handIn, which dispatches it; errors from the dialog are counted
 * instead, and after too many the agreement and the next button give way to another method.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { Button } from '@/ui/kit/Button';
import ContactSupportContainer from '../../contact-support';
import { VerificationPage } from '../../VerificationPage';
import { submitIdentifyKey } from '../actions';
import type { EkycProps } from '../records';
import { verifyWithEKyc } from '../slice';
import { Agreement, type AgreementState } from './Agreement';
import { GuideBox } from './GuideBox';
import { PassbaseDialog } from './PassbaseDialog';
import { RefusedDocuments } from './RefusedDocuments';
import { TooManyFailuresView } from './TooManyFailuresView';
import { useFailures } from './useFailures';
import { useProof } from './useProof';

/** Somebody shows their documents to Passbase. It gives us a key to them, and the exchange looks at them there. */
export function PassbaseVerifyView({ verifyPurpose, isEncouragingKYCFlow }: EkycProps) {
  const dispatch = useDispatch();
  const user = useCurrentUser();
  const { errorSubmitKey } = useSelector(verifyWithEKyc.select);
  const { areTooMany, countFailure } = useFailures();
  const [agreement, setAgreement] = useState<AgreementState>('open');
  const [isOpened, setOpened] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  // The callback uses proof, which is declared further down because useProof needs handIn first.
  // That works as long as the callback runs only after useProof has returned, never while it is
  // being called.
  const handIn = (identityAccessKey: string, onRefused: () => void) => {
    const saveIdentityAccessKeyCallback = () => {
      proof.forget();
      sendEventLog('Passbase detection success');
      if (isEncouragingKYCFlow)
        sendEventLog('[KYC register][VerifyDocument] User uploaded document', { method: 'Passbase' });
    };
    const command = { identityAccessKey, verifyPurpose, isEncouragingKYCFlow };
    dispatch(submitIdentifyKey({ ...command, saveIdentityAccessKeyCallback, onRefused }));
  };
  const proof = useProof(handIn, errorSubmitKey);

  // Without agreement the dialog stays shut and the state becomes "missed", which brings up the
  // note under the box. With it, the alert of the last failure is cleared before the dialog opens.
  const begin = () => {
    if (agreement !== 'given') return setAgreement('missed');
    setFailed(false);
    proof.forget();
    setOpened(true);
  };
  // The dialog closes before the key is sent, so progress shows on the next button through
  // proof.isSending.
  const submit = (identityAccessKey: string) => {
    setOpened(false);
    proof.send(identityAccessKey);
  };
  // The error code and context are dropped: every reported error counts the same. Closing the
  // dialog by hand doesn't come through here and isn't counted.
  const fail = () => {
    setOpened(false);
    setFailed(true);
    countFailure();
  };

  return (
    <VerificationPage
      testID="verify-with-passbase"
      title={translate('verify_document')}
      description={translate('verify_document_description')}
      help={<ContactSupportContainer />}
      nextStep={
        areTooMany ? (
          <TooManyFailuresView />
        ) : (
          <Button fullWidth loading={proof.isSending} title={translate('next')} onPress={begin} />
        )
      }
    >
      <RefusedDocuments />
      {proof.problem}
      {hasFailed && !areTooMany && <Alert variant="danger">{translate('ekyc_check_failed')}</Alert>}
      <GuideBox />
      {!areTooMany && <Agreement provider="Passbase" state={agreement} onChange={setAgreement} />}
      <PassbaseDialog
        isOpened={isOpened}
        onClose={() => setOpened(false)}
        onSubmitted={submit}
        onError={fail}
        country={user?.doc_country}
        email={user?.email}
      />
    </VerificationPage>
  );
}

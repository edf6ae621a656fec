/*
 * Keeps the key for Sumsub's page, the failures and the applicant that is being handed in together
 * on one screen. The key is fetched when the screen opens; while there is one and the failures are
 * below the limit, `SumsubSdk` runs the check. Its events pass through `useSubmitted`, which names
 * the applicant to `useProof`, and that hands it to the exchange. When a check or a hand-in fails,
 * a new key is fetched, so the next try starts from the instructions.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectDocCountry, selectUserDocStatus } from '@/core/session';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { Loading } from '@/ui/classic/Loading';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import ContactSupportContainer from '../../../contact-support';
import { VerificationPage } from '../../../VerificationPage';
import { fetchAccessKeyForSumsub, removeAccessKeyForSumsub, submitApplicantId } from '../../actions';
import type { EkycProps } from '../../records';
import { verifyWithEKyc } from '../../slice';
import { RefusedDocuments } from '../RefusedDocuments';
import { TooManyFailuresView } from '../TooManyFailuresView';
import { useFailures } from '../useFailures';
import { useProof } from '../useProof';
import type { SumsubEvents } from './SumsubComponentHost';
import { SumsubSdk } from './SumsubSdk';
import { useSubmitted } from './useSubmitted';

/** Somebody shows their documents to Sumsub, which knows them as an applicant; the exchange hears as which. */
export function SumsubVerifyView({ isEncouragingKYCFlow }: EkycProps) {
  const dispatch = useDispatch();
  const { sumsubApiKey, sumsubApiKeyError, errorSubmitApplicantId } = useSelector(verifyWithEKyc.select);
  const country = useSelector(selectDocCountry);
  const docStatus = useSelector(selectUserDocStatus);
  const { areTooMany, countFailure } = useFailures();
  const [problem, setProblem] = useState<string>();
  const proof = useProof(
    (applicantId, onRefused) => void dispatch(submitApplicantId({ applicantId, isEncouragingKYCFlow, onRefused })),
    errorSubmitApplicantId,
  );

  // The old key goes first: without a key the check is taken off the screen, and the new key then
  // mounts it afresh at its first step.
  const begin = () => {
    dispatch(removeAccessKeyForSumsub());
    dispatch(fetchAccessKeyForSumsub());
  };
  useEffect(() => {
    begin();
    return () => void dispatch(removeAccessKeyForSumsub());
  }, [dispatch]);
  // The applicant itself is not lost by this: `useProof` still holds it, and its message with the
  // button to send again is part of `news`.
  useEffect(() => {
    if (errorSubmitApplicantId) begin(); // Sumsub's page believes that it is over
  }, [errorSubmitApplicantId]);

  // Clears the message of an earlier check, which would otherwise stand beside the outcome of this
  // one.
  const submitCreateApplicant = (applicantId: string) => {
    setProblem(undefined);
    proof.send(applicantId);
  };
  const { onSubmitted } = useSubmitted({ submitCreateApplicant, docStatus });
  // An applicant from before the error must not be offered for sending again, so it is forgotten
  // first. A session that ran out is no failed check and is not counted.
  const onError: SumsubEvents['onError'] = ({ error, isExpiredSession }) => {
    proof.forget();
    setProblem(error);
    if (!isExpiredSession) countFailure();
  };

  // Shown in both branches below. Inside the check it is handed down as `children`, which appear
  // on the first step of the instructions and not over Sumsub's page.
  const news = (
    <>
      <RefusedDocuments />
      {proof.problem}
      {problem && !areTooMany && <Alert variant="danger">{problem}</Alert>}
    </>
  );
  // Too many failures win over a key that is there, so the check closes as soon as the count
  // reaches the limit.
  if (sumsubApiKey && !areTooMany)
    return (
      <SumsubSdk {...{ sumsubApiKey, country, onSubmitted, onError }} onGoBack={begin}>
        {news}
      </SumsubSdk>
    );
  // Three cases meet here: too many failures offer another way, a key that could not be had offers
  // a reload, and otherwise the key is still on its way.
  return (
    <VerificationPage
      testID="verify-with-sumsub"
      title={translate('verify_document')}
      help={<ContactSupportContainer />}
      nextStep={areTooMany && <TooManyFailuresView />}
    >
      {news}
      {!areTooMany && (sumsubApiKeyError ? <LoadFailed message={sumsubApiKeyError} onReload={begin} /> : <Loading />)}
    </VerificationPage>
  );
}

/*
 * Derives the screen to show on each render from the document statuses in the store and from local
 * state: which steps were accepted, whether the refusal was read, whether a country was chosen.
 * The current step is the first known one not yet accepted. Sending it goes through useHandIn,
 * whose success callback adds it to handedIn and so brings up the next one. When no step is left,
 * a result or the unknown steps are shown. useTitle sets the navigation title again whenever the
 * step changes.
 */
import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { verifyDocumentWizard } from '../../documents/wizard';
import { submitDocuments } from '../actions';
import { verifyWithEKyc } from '../slice';
import { EkycCountry } from './EkycCountry';
import { EkycResult } from './EkycResult';
import { EkycFaceStep } from './face/EkycFaceStep';
import { EkycIdentity } from './identity/EkycIdentity';
import { Requirements } from './identity/Requirements';
import { useKycContext } from './kycContext';
import { EKYC_STEP_DEFINITIONS, mappingEkycTitleDefinitions, stepsToDo } from './steps';
import { UnknownSteps } from './UnknownSteps';

const { identity, liveness, awaiting } = EKYC_STEP_DEFINITIONS;
/** Which documents there are depends on the country. */
const STEPS_WITH_COUNTRY: string[] = [identity];

/** Leads through what is still to be handed in. Who was refused first learns why, and then does that step alone. */
export function EkycStepHost({ docStatus }: { docStatus?: string }) {
  const isRefused = docStatus === 'rejected';
  const { documentStatuses } = useSelector(verifyDocumentWizard.select);
  const [handedIn, setHandedIn] = useState<string[]>([]);
  const [knowsWhy, setKnowsWhy] = useState(!isRefused);
  const [hasCountry, setHasCountry] = useState(false);
  const toDo = stepsToDo(documentStatuses);
  // With known steps a and b, left is [a, b] and step is a; once a is accepted, left is [b], so b
  // is sent as the final step. After b, left is empty and step falls back to awaiting.
  const left = toDo.known.filter(step => !handedIn.includes(step));
  const step = left[0] ?? awaiting;
  const { isSending, send } = useHandIn(step, left.length === 1, () => setHandedIn([...handedIn, step]));
  useTitle(step);

  // A refused user gets the reasons first, and again if no step is left while docStatus is still
  // 'rejected'. Retrying empties handedIn, so steps accepted earlier in this visit can be asked
  // for again.
  if (!knowsWhy || (step === awaiting && isRefused))
    return (
      <EkycResult
        docStatus="rejected"
        onRetry={() => {
          setHandedIn([]);
          setKnowsWhy(true);
        }}
      />
    );
  if (step === awaiting)
    return toDo.unknown.length > 0 ? <UnknownSteps steps={toDo.unknown} /> : <EkycResult docStatus="awaiting_review" />;
  // Going back from the identity step sets hasCountry to false, which leads to this choice again.
  if (STEPS_WITH_COUNTRY.includes(step) && !hasCountry)
    return (
      <EkycCountry
        steps={[...left, ...toDo.unknown]}
        trackingEventName="vantorix_ekyc_country"
        onChosen={() => setHasCountry(true)}
      />
    );
  return step === liveness ? (
    <EkycFaceStep
      trackingEventName="vantorix_ekyc_face"
      trackingEventProperties={{ step_name: liveness }}
      isSending={isSending}
      onContinue={send}
    />
  ) : (
    <Requirements onBack={() => setHasCountry(false)}>
      <EkycIdentity onBack={() => setHasCountry(false)} isSending={isSending} onContinue={send} />
    </Requirements>
  );
}

/** Hands in what a step has collected. Only what the exchange accepts ends the step. */
function useHandIn(step: string, isFinalStep: boolean, onAccepted: () => void) {
  const dispatch = useDispatch();
  const { documents, documentUploadFailed } = useSelector(verifyWithEKyc.select);
  const [sent, setSent] = useState<string>();
  return {
    isSending: sent === step && !documentUploadFailed,
    // Sends only the entries whose value equals the one that the step hands over. If the answer is
    // no success, onAccepted is not called and the same step stays on screen.
    send(value: string) {
      setSent(step);
      const callback = ({ success }: { success: boolean }) => success && onAccepted();
      dispatch(submitDocuments({ documents: documents.filter(entry => entry.value === value), callback, isFinalStep }));
    },
  };
}

function useTitle(step: string) {
  const { setNavigationTitle } = useKycContext();
  const name = useCallback(() => {
    const titles = mappingEkycTitleDefinitions();
    setNavigationTitle(titles[step] ?? titles.default);
  }, [step, setNavigationTitle]);
  useEffect(name, [name]);
}

/*
 * Works out the next step from the document statuses in the store and from what was handed in
 * since this was mounted, and shows the screen for it. Each step that is sent joins handedIn,
 * which takes it out of the list and brings up the one after it. When the list is empty the flow
 * ends in a result: refused again for somebody who came in refused, otherwise awaiting review.
 * Documents need a country first; the face step doesn't ask for one.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { verifyDocumentWizard } from '../../documents/wizard';
import { EkycCountry } from './EkycCountry';
import { EkycResult } from './EkycResult';
import { EkycFaceStep } from './face/EkycFaceStep';
import { EkycIdentity } from './identity/EkycIdentity';
import { Requirements } from './identity/Requirements';
import { useKycContext } from './kycContext';
import { EKYC_STEP_DEFINITIONS, mappingEkycTitleDefinitions, stepsToDo } from './steps';
import { UnknownSteps } from './UnknownSteps';
import { useHandIn } from './useHandIn';

const { liveness, awaiting, failed } = EKYC_STEP_DEFINITIONS;

/** Leads through what is still to be handed in. Who was refused first learns why, and then does that step alone. */
export function EkycStepHost({ docStatus }: { docStatus?: string }) {
  const isRefused = docStatus === 'rejected';
  const { documentStatuses } = useSelector(verifyDocumentWizard.select);
  const [handedIn, setHandedIn] = useState<string[]>([]);
  // Starts as true for anybody who wasn't refused, so that they go straight to their first step.
  const [knowsWhy, setKnowsWhy] = useState(!isRefused);
  const [hasCountry, setHasCountry] = useState(false);

  const toDo = stepsToDo(documentStatuses);
  // Steps sent just now are taken out here, so the flow moves on even while the store still lists
  // them as missing.
  const left = toDo.known.filter(one => !handedIn.includes(one));
  const next = left[0] ?? (isRefused ? failed : awaiting);
  const step = knowsWhy ? next : failed;
  // Hooks have to run in the same order on each render, so both stand before the switch and its
  // early returns.
  useTitle(step);
  // The second argument is true when one step is left: with two to do it is false for the first
  // and true for the second.
  const { isSending, send } = useHandIn(step, left.length === 1, () => setHandedIn([...handedIn, step]));
  const backToCountry = () => setHasCountry(false);

  switch (step) {
    case failed:
      return (
        <EkycResult
          docStatus="rejected"
          trackingEventName="vantorix_ekyc_result"
          onRetry={() => {
            // Without emptying the list, somebody who had sent everything and was shown the
            // refusal again would stay on it, as no step would be left.
            setHandedIn([]);
            setKnowsWhy(true);
          }}
        />
      );
    case awaiting:
      if (toDo.unknown.length > 0) return <UnknownSteps steps={toDo.unknown} />;
      return <EkycResult docStatus="awaiting_review" />;
    case liveness:
      return (
        <EkycFaceStep
          trackingEventName="vantorix_ekyc_face"
          trackingEventProperties={{ step_name: liveness }}
          isSending={isSending}
          onContinue={send}
        />
      );
  }
  // Which documents there are depends on the country.
  if (!hasCountry)
    return (
      <EkycCountry
        steps={[...left, ...toDo.unknown]}
        trackingEventName="vantorix_ekyc_country"
        onChosen={() => setHasCountry(true)}
      />
    );
  // Both ways back lead to the choice of country; what was handed in before is kept.
  return (
    <Requirements onBack={backToCountry}>
      <EkycIdentity onBack={backToCountry} isSending={isSending} onContinue={send} />
    </Requirements>
  );
}

function useTitle(step: string) {
  const { setNavigationTitle } = useKycContext();
  useEffect(() => {
    const titles = mappingEkycTitleDefinitions();
    // A step without a title of its own gets the default one.
    setNavigationTitle(titles[step] ?? titles.default);
  }, [step, setNavigationTitle]);
}

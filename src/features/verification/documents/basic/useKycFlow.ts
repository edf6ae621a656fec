import { useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { selectDocCountry } from '@/core/session';
import { useStepsInHistory } from '@/navigation';
import { isDeepEqual } from '@/ui/shared/isDeepEqual';
import { getUserDocument, verifyDocumentWizard } from '../wizard';
import { flowValuesChanged, flowValuesSent, submitDocuments } from './actions';
import type { BasicDocumentValues, DocumentSubmission } from './records';
import { documentFlowValues } from './slice';
import { firstOpenStep, isSubmitStep, type KycFlowStep, type StepName, stepList } from './stepList';

export type UploadMethod = 'upload' | 'capture';

interface FlowOptions {
  /** What goes to the exchange from this step. */
  toSubmission(values: BasicDocumentValues, step: KycFlowStep): DocumentSubmission;
  /** Whether the next step follows once the exchange has taken it; else the first screen does. */
  goesOnAfter(step: KycFlowStep, next?: KycFlowStep): boolean;
}

/** The steps that are left, the one that is open, and the ways from one to the other. */
export function useKycFlow({ toSubmission, goesOnAfter }: FlowOptions) {
  const dispatch = useDispatch();
  const { documentStatuses, userDocument, loading, error } = useSelector(verifyDocumentWizard.select);
  const { values, sent } = useSelector(documentFlowValues.select);
  const docCountry = useSelector(selectDocCountry)?.toLowerCase();
  const documents = userDocument?.documents;
  const idType = values.id_type;
  /** What there was to do when the user began: the steps keep their numbers until all is handed in. */
  const [way, setWay] = useState<StepName[]>([]);
  const steps = useMemo(
    () => stepList({ documentStatuses, docCountry, idType, documents, way }),
    [documentStatuses, docCountry, idType, documents, way],
  );
  const [place, setPlace] = useState<StepName | 'prepare_step'>('prepare_step');
  const [uploadMethod, setUploadMethod] = useState<UploadMethod>();
  /** Something has just been taken, and it isn't known yet what that leaves to do. */
  const [isSettling, setSettling] = useState(false);
  const step = steps.find(({ stepName }) => stepName === place);
  const next = step && steps[step.activeValue + 1];

  const go = (to?: KycFlowStep) => {
    setUploadMethod(undefined);
    setSettling(false);
    setPlace(to?.stepName ?? 'prepare_step');
  };
  // What this step was for has been accepted: on to what is left.
  useEffect(() => {
    if (place !== 'prepare_step' && !step) go(steps[0]);
  }, [place, step, steps]);
  useEffect(() => {
    if (steps.length === 0 && way.length > 0) setWay([]);
  }, [steps, way]);
  // On the website the way back leads to the step before. The first screen is the first one there.
  const open = step ?? (place === 'prepare_step' ? undefined : steps[0]);
  useStepsInHistory(
    open ? open.number + 1 : 1,
    shown => go(steps.findLast(({ number }) => number < shown)),
    'identityStep',
  );

  const keep = (given: BasicDocumentValues) => {
    if (step) dispatch(flowValuesChanged(Object.fromEntries(step.paramKeys.map(key => [key, given[key]]))));
  };
  const nextStep = () => {
    sendEventLog('newKycFlowDesign', { step: place });
    if (!step) {
      setWay([...way, ...steps.map(({ stepName }) => stepName)]);
      go(firstOpenStep(steps, values));
    } else if (place !== 'liveness_detection_step' && next) go(next);
  };
  const submit = (given: BasicDocumentValues, from: KycFlowStep) => {
    const uploadCallback = () => {
      dispatch(flowValuesSent());
      dispatch(getUserDocument());
      if (goesOnAfter(from, next)) nextStep();
      else go();
      setSettling(true);
    };
    // Another step can't say that something has arrived; the first screen and the summary do.
    const dontShowNotice = !next || !goesOnAfter(from, next);
    dispatch(submitDocuments({ ...toSubmission(given, from), dontShowNotice, uploadCallback }));
  };

  return {
    steps,
    step,
    values: { ...values, proposed_country_code: values.proposed_country_code || docCountry || '' },
    uploadMethod,
    setUploadMethod,
    isSettling: isSettling && (loading || error),
    keep,
    nextStep,
    goBack: () => {
      if (!step) return;
      if (step.activeValue > 0 && place === 'upload_id_image_step' && uploadMethod) setUploadMethod(undefined);
      else go(steps[step.activeValue - 1]);
    },
    isSubmitStep: (given: BasicDocumentValues) => step !== undefined && isSubmitStep(step, steps, given),
    handleSubmitStep: (given: BasicDocumentValues) => {
      keep(given);
      if (!step || !isSubmitStep(step, steps, given) || isDeepEqual(given, sent)) nextStep();
      else submit(given, step);
    },
  };
}

export type KycFlow = ReturnType<typeof useKycFlow>;

import { useRef } from 'react';
import { sendEventLog } from '@/core/analytics';

/** What comes with an event of Sumsub's page. */
export interface SumsubPayload {
  applicantId?: string;
  /** The same, from some of its versions. */
  ApplicantId?: string;
  idDocSetType?: string;
  isCancelled?: boolean;
}

interface Submission {
  submitCreateApplicant(applicantId: string): void;
  docStatus?: string;
}

const STEP_EVENTS: Record<string, string> = {
  StepInitiated: 'start_sumsub_kyc_step',
  StepCompleted: 'submit_sumsub_kyc_step',
  ApplicantSubmitted: 'complete_sumsub_kyc',
};

/** Hears how far somebody has got at Sumsub, and hands the applicant to the exchange when everything is there. */
export function useSubmitted({ submitCreateApplicant, docStatus }: Submission) {
  const applicantId = useRef<string>(undefined);

  const onSubmitted = (type: string, payload: SumsubPayload = {}) => {
    const event = type.replace(/^idCheck\.on/, '');
    if (docStatus === 'empty' || docStatus === 'rejected') countStep(event, payload);
    if (event === 'ApplicantLoaded') applicantId.current = payload.applicantId ?? payload.ApplicantId;
    if (event === 'ApplicantSubmitted' && applicantId.current) submitCreateApplicant(applicantId.current);
  };
  return { onSubmitted };
}

function countStep(event: string, { isCancelled, idDocSetType }: SumsubPayload) {
  const name = STEP_EVENTS[event];
  if (!name || isCancelled) return;
  sendEventLog(name, event === 'ApplicantSubmitted' ? undefined : { step_name: idDocSetType });
}

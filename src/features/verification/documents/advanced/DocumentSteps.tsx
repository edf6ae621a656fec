/*
 * Shows one document step at a time and leads on to the next, to one still open, or to handing in.
 * The parent holds the position and passes it as at and go; the files taken so far live in the
 * slice, so they outlast a change of step. The button opens once the current step is taken, and
 * from there onNext chooses between moving and submitting.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { inOneText, translate } from '@/i18n';
import { ProgressBar } from '@/ui/classic/ProgressBar';
import { Button } from '@/ui/kit/Button';
import ContactSupport from '../../contact-support';
import { isKycEligibleStatus } from '../../isKycEligibleStatus';
import type { DocumentType } from '../../records';
import { StepPlace } from '../../StepPlace';
import { VerificationPage } from '../../VerificationPage';
import { verifyDocumentWizard } from '../wizard';
import { submitDocuments } from './actions';
import { DocReasons } from './DocReasons';
import { DobProof } from './fields/DobProof';
import { IdOverPaper } from './fields/IdOverPaper';
import { ManHoldIdVideo } from './fields/ManHoldIdVideo';
import { VoterId } from './fields/VoterId';
import { verifyAdvancedDocumentsReducer } from './slice';
import { documentsFor, isTaken, type Step } from './steps';

/**
 * The keys are the step names, which also form the test ids and the header translation keys; a new
 * step needs an entry here and its words.
 */
const VIEWS = {
  id_over_paper: { Field: IdOverPaper, why: 'document_paper_why' },
  voter_id: { Field: VoterId, why: 'document_voter_id_why' },
  man_hold_id_video: { Field: ManHoldIdVideo, why: 'document_video_why' },
  dob_proof: { Field: DobProof, why: 'document_dob_why' },
} as const;

interface DocumentStepsProps {
  asked: DocumentType[];
  steps: Step[];
  /** The place of the open one. */
  at: number;
  go(step?: Step): void;
  isEmbedded: boolean;
  /** Once everything is handed in. */
  leavesAfterwards: boolean;
}

/** The open step and the way to the next; from the last one everything is handed in together. */
export function DocumentSteps({ asked, steps, at, go, isEmbedded, leavesAfterwards }: DocumentStepsProps) {
  const dispatch = useDispatch();
  const basicDocStatus = useCurrentUser()?.basic_doc_status;
  const { submitting, taken } = useSelector(verifyAdvancedDocumentsReducer.select);
  const { documentStatusExplanations } = useSelector(verifyDocumentWizard.select);
  // A step counts as open until isTaken finds what it needs among the taken files.
  const isOpen = (step: Step) => !isTaken(step, taken);
  const step = steps[at];
  // The position may lie outside the list, for instance when there are no steps.
  if (!step) return null;
  const onNext = () => {
    // The neighbour comes first, even if it is taken already. With three steps and at = 2,
    // steps[3] is undefined, so the first open step is looked for; only when none is left does the
    // code below submit.
    const next = steps[at + 1] ?? steps.find(isOpen);
    if (next) return go(next);
    // Both must hold: the page stands by itself, and nothing on it still waits for the result.
    const redirectAfterSubmit = !isEmbedded && leavesAfterwards;
    dispatch(submitDocuments({ documents: documentsFor(asked, taken), redirectAfterSubmit }));
  };

  const toPrevious = at > 0 ? () => go(steps[at - 1]) : undefined;
  const { Field, why } = VIEWS[step.name];
  // Whoever was about to do something else learns why this comes first. After their basic documents they are asked
  // once more, and may think that something went wrong.
  const occasion = translate(basicDocStatus === 'verified' ? 'documents_once_more' : 'documents_asked_first');
  // Eligible without being verified, so the basic documents count only for the time being.
  const isForNow = basicDocStatus !== 'verified' && isKycEligibleStatus(basicDocStatus);
  const whyNow = [isForNow && translate('bank_not_verifiable_explanation_1'), occasion];
  // The reasons for the interruption are given once, on the first step inside another flow.
  const isInTheWay = isEmbedded && at === 0;
  const isLast = at === steps.length - 1;
  return (
    <StepPlace step={step.name}>
      <VerificationPage
        key={step.name}
        testID={`verify-${step.name}`}
        title={translate(`verify_${step.name}_header`)}
        description={inOneText([...(isInTheWay ? whyNow : []), translate(why)])}
        onBack={toPrevious}
        help={<ContactSupport />}
        nextStep={
          <Button
            fullWidth
            disabled={isOpen(step)}
            loading={submitting}
            title={translate(isLast ? 'documents_hand_in' : 'next_btn')}
            onPress={onNext}
          />
        }
      >
        {steps.length > 1 && <ProgressBar size="xs" value={(at / steps.length) * 100} />}
        {Object.keys(documentStatusExplanations ?? {}).length > 0 && (
          <DocReasons documentReasons={documentStatusExplanations} />
        )}
        <Field />
      </VerificationPage>
    </StepPlace>
  );
}

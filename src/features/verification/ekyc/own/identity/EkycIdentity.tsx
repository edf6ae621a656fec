import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useOwnWayBack } from '@/navigation';
import type { RequiredDocument } from '../../../records';
import { setDocuments } from '../../actions';
import { verifyWithEKyc } from '../../slice';
import { EkycAbsoluteView } from '../EkycAbsoluteView';
import { HandIn } from '../HandIn';
import { EKYC_STEP_DEFINITIONS } from '../steps';
import { DocumentReview } from './DocumentReview';
import { EkycBvn } from './EkycBvn';
import { EkycCamera } from './EkycCamera';
import { EkycDocumentTypePicker } from './EkycDocumentTypePicker';
import { isComplete, missingSide, sideOf } from './sides';

interface Props {
  /** To the choice of the country. */
  onBack(): void;
  isSending: boolean;
  /** Hands in the document of this value. */
  onContinue(value: string): void;
}

const stepType = EKYC_STEP_DEFINITIONS.identity;
const trackingEventName = 'vantorix_ekyc_document';

/** Which document, then each part of it, then a look at the whole. Whoever comes back goes on where they were. */
export function EkycIdentity({ onBack, isSending, onContinue }: Props) {
  const dispatch = useDispatch();
  const { documents, documentRequirements, isReadyForNextStep } = useSelector(verifyWithEKyc.select);
  const offered = documentRequirements.required_documents;
  const entryOf = ({ value }: RequiredDocument) => documents.find(entry => entry.value === value);
  const [chosen, setChosen] = useState(() => offered.find(entryOf)?.value);
  const [isTypingAgain, setTypingAgain] = useState(false);

  const document = offered.find(({ value }) => value === chosen);
  const entry = document && entryOf(document);
  const subStep = document && missingSide(document, entry);
  const isWhole = document && isComplete(document, entry) && !isTypingAgain;
  const leaveDocument = () => {
    setTypingAgain(false);
    setChosen(undefined);
  };
  // The camera has a way back of its own: a picture that was taken lies before it.
  useOwnWayBack(document ? (subStep ? undefined : leaveDocument) : onBack);

  const choose = (next: RequiredDocument) => {
    setChosen(next.value);
    // What was ready before may be another document.
    dispatch(setDocuments({ documents, isReadyForNextStep: isComplete(next, entryOf(next)) }));
  };

  if (!document) return <EkycDocumentTypePicker documents={offered} onChoose={choose} />;
  if (isWhole)
    return (
      <EkycAbsoluteView
        footerComponent={
          <HandIn isReady={isReadyForNextStep} isSending={isSending} onPress={() => onContinue(document.value)} />
        }
      >
        <DocumentReview document={document} entry={entry} onTypeAgain={() => setTypingAgain(true)} />
      </EkycAbsoluteView>
    );
  const step = { document, stepType, trackingEventName };
  // Nothing of it is photographed.
  if (!subStep)
    return (
      <EkycBvn
        {...step}
        docInfo={entry?.docInfo}
        trackingEventProperties={{ step_name: stepType }}
        onSubmitted={() => setTypingAgain(false)}
      />
    );
  return (
    <EkycCamera
      key={subStep}
      {...step}
      subStep={subStep}
      trackingEventProperties={{ step_name: stepType, sub_step_name: sideOf(document, subStep).key }}
      onBack={leaveDocument}
    />
  );
}

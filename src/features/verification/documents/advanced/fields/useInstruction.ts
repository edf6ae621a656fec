import { useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { serverNow } from '@/core/clock';
import { formatDate } from '@/core/dates';
import { useUpdate } from '@/core/hooks';
import { useCurrentUser } from '@/core/session';
import type { DocumentType } from '../../../records';
import { getUserDocument, verifyDocumentWizard } from '../../wizard';
import { verifyAdvancedDocumentsReducer } from '../slice';

/** So long one needs to write the words down and to take the picture. */
const NEEDED_SECONDS = 120;

/** What has to be written or said beside a document. It is good for a few minutes, so that nobody can prepare it. */
export function useInstruction(type: DocumentType) {
  const dispatch = useDispatch();
  const { documentSpecification, loading } = useSelector(verifyDocumentWizard.select);
  const isTaken = Boolean(useSelector(verifyAdvancedDocumentsReducer.select).taken[type]?.address);
  const email = useCurrentUser()?.email;
  const asked = documentSpecification?.find(document => document?.document_type === type);
  const code = asked?.random_instruction;
  const until = (asked?.expired_at_timestamp ?? 0) * 1000;
  /** In ms. Codes come while they are good: with none left, this device's clock is wrong, and only the servers know. */
  const timeLeft = useMemo(() => Math.max(0, until - serverNow()), [asked]);
  /** What was asked for when its time was over. The next answer brings a code that is good, be it the same one. */
  const [expired, setExpired] = useState<typeof asked>();

  const renew = () => void dispatch(getUserDocument({ neededSeconds: NEEDED_SECONDS }));
  // Its time went by before this step was open: nobody has written it down yet, and nobody should begin to.
  const [isTooOld, setTooOld] = useState(!isTaken && until < serverNow() + NEEDED_SECONDS * 1000);
  useEffect(() => {
    if (isTooOld) renew();
  }, []);
  useUpdate(() => {
    if (!loading) setTooOld(false);
  }, [loading]);

  return {
    code,
    timeLeft,
    email,
    date: formatDate(serverNow() / 1000),
    isTaken,
    /** A code that lasts is on its way. */
    isAwaited: isTooOld,
    isExpired: !isTaken && asked !== undefined && expired === asked,
    isRenewing: loading,
    expire: () => setExpired(asked),
    renew,
  };
}

export type InstructionState = ReturnType<typeof useInstruction>;

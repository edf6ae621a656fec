import { useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { serverNow } from '@/core/clock';
import { formatDate } from '@/core/dates';
import { useCurrentUser } from '@/core/session';
import type { DocumentType } from '../../../records';
import { getUserDocument, verifyDocumentWizard } from '../../wizard';
import { verifyAdvancedDocumentsReducer } from '../slice';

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

  const renew = () => void dispatch(getUserDocument());
  // Its time went by on an earlier step: nobody has written it down yet.
  useEffect(() => {
    if (!isTaken && until < serverNow()) renew();
  }, []);

  return {
    code,
    timeLeft,
    email,
    date: formatDate(serverNow() / 1000),
    isTaken,
    isExpired: !isTaken && asked !== undefined && expired === asked,
    isRenewing: loading,
    expire: () => setExpired(asked),
    renew,
  };
}

export type InstructionState = ReturnType<typeof useInstruction>;

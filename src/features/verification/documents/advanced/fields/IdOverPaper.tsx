/*
 * Leads through a photo of an ID beside a handwritten sheet. One useInstruction call feeds the
 * illustration, the countdown and the upload, so they agree on the code; once it expires, only
 * Deadline's way to a new one is left.
 */
import { translate } from '@/i18n';
import { Spin } from '@/ui/kit/Spin';
import { VText } from '@/ui/kit/VText';
import { IdOverPaperIllustration } from '../IdOverPaperIllustration';
import { Deadline } from './Deadline';
import { DocumentField } from './DocumentField';
import { useInstruction } from './useInstruction';

/** An ID on a sheet of paper, with words that its owner has written for this very day. */
export function IdOverPaper() {
  const instruction = useInstruction('id_over_paper');
  const { code, email, date, isAwaited, isExpired, expire } = instruction;
  // Nobody should copy a code that is about to be replaced.
  if (isAwaited) return <Spin style={{ padding: 24 }} />;
  return (
    <>
      {!isExpired && (
        <>
          <VText>{translate('document_paper_how')}</VText>
          <IdOverPaperIllustration yourEmail={email} currentDate={date} instructionCode={code} />
        </>
      )}
      <Deadline {...instruction} />
      {!isExpired && <DocumentField key={code} type="id_over_paper" instruction={code} onInstructionExpired={expire} />}
    </>
  );
}

/*
 * Puts the date, the email and the code into the words for a video, and sends that same code along
 * with the upload.
 */
import { translate } from '@/i18n';
import { Spin } from '@/ui/kit/Spin';
import { Deadline } from './Deadline';
import { DocumentField } from './DocumentField';
import { useInstruction } from './useInstruction';

/** A short video of somebody who holds their ID and says a few words. */
export function ManHoldIdVideo() {
  // Has to be the type of the DocumentField below: that one notes its upload under it, and isTaken
  // is read from there.
  const instruction = useInstruction('man_hold_id_video');
  const { code, email, date, isAwaited, isExpired, expire } = instruction;
  if (isAwaited) return <Spin style={{ padding: 24 }} />;
  return (
    <>
      {!isExpired &&
        translate('verify_man_hold_id_video_instruction', {
          current_date: date,
          your_email: email,
          random_instruction: code,
        })}
      <Deadline {...instruction} />
      {!isExpired && (
        <DocumentField
          key={code}
          type="man_hold_id_video"
          media="video"
          instruction={code}
          onInstructionExpired={expire}
        />
      )}
    </>
  );
}

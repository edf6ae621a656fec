/*
 * Shows an applicant with their file and, while the decision is open, two buttons to make it. A
 * button only opens its question; the dialog dispatches the command, and the hooks supply the
 * state of the buttons. Once a decision has come back in the record, the row shows its status
 * instead.
 */
import { useState } from 'react';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import type { ApplicationStatus } from '../../records';
import { ApplicantRow } from './ApplicantRow';
import { ApproveMissionConfirmDialog, RejectMissionConfirmDialog } from './dialogs';
import { MissionOfferApplicationStatus } from './MissionOfferApplicationStatus';
import { useApplicationCommand } from './useApplicationCommand';

interface Props {
  id: number;
  username: string;
  /**
   * Empty when there is no file, and then no link is shown.
   */
  attachmentUrl: string;
  status: ApplicationStatus;
  mayChoose: boolean;
}

/** Somebody about whom the owner decides, or has decided: with the file that they sent. */
export function ReviewingApplication({ id, username, attachmentUrl, status, mayChoose }: Props) {
  // One value for both questions, so they can't be open together.
  const [asked, setAsked] = useState<'approve' | 'reject'>();
  // Both hooks stand before the early return, because React needs the same hooks at each render,
  // also when the status changes from reviewing to rejected.
  const approving = useApplicationCommand(id, 'approve');
  const rejecting = useApplicationCommand(id, 'reject');
  const openFile = attachmentUrl !== '' && <ExternalLink href={attachmentUrl}>{translate('view_file')}</ExternalLink>;
  if (status !== 'reviewing')
    return (
      <ApplicantRow username={username} note={openFile}>
        <MissionOfferApplicationStatus status={status} />
      </ApplicantRow>
    );
  // The dialogs call this with false; the argument can be ignored, since they never open
  // themselves.
  const close = () => setAsked(undefined);
  return (
    <ApplicantRow username={username} note={openFile}>
      <Button
        type="light"
        size="small"
        title={translate('reject_applicant')}
        {...rejecting.button}
        onPress={() => setAsked('reject')}
      />
      <Button
        size="small"
        title={translate('approve_applicant')}
        {...approving.button}
        disabled={!mayChoose || approving.button.disabled}
        onPress={() => setAsked('approve')}
      />
      <RejectMissionConfirmDialog id={id} open={asked === 'reject'} setOpen={close} />
      <ApproveMissionConfirmDialog id={id} open={asked === 'approve'} setOpen={close} />
    </ApplicantRow>
  );
}

/*
 * Shows an offer's hours on a small button that hands its click to the caller, or nothing at all
 * when the dialog is opened from elsewhere. Wide windows wrap the hours in a phrase, narrow ones
 * show them bare.
 */
import { translate } from '@/i18n';
import { useIsWiderThan } from '@/ui/base/breakpoints';
import { Icon } from '@/ui/classic/Icon';
import { VButton } from '@/ui/classic/VButton';

interface SchedulerButtonProps {
  /** The dialog is opened by something else. */
  isOnlyShowDialog?: boolean;
  scheduledStatus: string;
  onClick(): void;
}

export function SchedulerButton({ isOnlyShowDialog = false, scheduledStatus, onClick }: SchedulerButtonProps) {
  const hasRoom = useIsWiderThan('md');
  // Stays below the hook, which has to run on every render.
  if (isOnlyShowDialog) return null;
  return (
    <VButton
      testID="btn-schedule"
      size="xs"
      variant="tertiary"
      outline
      icon={<Icon icon="stopwatch" color="secondary" />}
      onClick={onClick}
    >
      {hasRoom ? translate('scheduleStatus', { status: scheduledStatus }) : scheduledStatus}
    </VButton>
  );
}

/*
 * Shows an approved applicant in one of two states, told apart by whether there is a mission. With
 * one, the owner can open it; without one, the owner can send a reminder as long as a place is
 * left.
 */
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { IconWithText } from '@/ui/classic/IconWithText';
import { Button } from '@/ui/kit/Button';
import { ApplicantRow } from './ApplicantRow';
import { RemindApplicantButton } from './RemindApplicantButton';

interface Props {
  id: number;
  username: string;
  /**
   * Null as long as no mission was started.
   */
  lastMissionId: number | null;
  /** There is a place left. Nobody is reminded to start what they can't. */
  mayStart: boolean;
}

/** Somebody who may start, or has. */
export function ApprovedApplication({ id, username, lastMissionId, mayStart }: Props) {
  const stateGo = useStateGo();
  // The note and the command below rest on the same test, so they can't contradict each other.
  const note = lastMissionId ? (
    <IconWithText icon="ok-outline-circled" size={16} iconProps={{ color: 'info' }}>
      {translate('started_mission')}
    </IconWithText>
  ) : (
    <IconWithText icon="clock" size={16} iconProps={{ color: 'gray-darkest' }}>
      {translate('not_yet_started_mission')}
    </IconWithText>
  );
  // Without a mission and without a free place the row has no command, but its note still says
  // that the work has not begun.
  return (
    <ApplicantRow username={username} note={note}>
      {lastMissionId ? (
        <Button
          type="light"
          size="small"
          title={translate('view')}
          onPress={() => stateGo({ type: 'root.mission', payload: { id: lastMissionId } })}
        />
      ) : (
        mayStart && <RemindApplicantButton applicationId={id} />
      )}
    </ApplicantRow>
  );
}

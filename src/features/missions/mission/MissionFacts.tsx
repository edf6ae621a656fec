/*
 * Shows the main facts of a mission as labelled lines, told from the reader's side. isTasker picks
 * both the other person and the label beside their name, while the status and the timestamps
 * decide whether the lines for acceptance and deadline appear at all.
 */
import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { Card } from '@/ui/kit/Card';
import { Fact, Facts } from '@/ui/shared/Facts';
import { RootLink } from '@/ui/shared/RootLink';
import { MissionStatusLozenge } from '../MissionStatusLozenge';
import type { Mission } from '../records';
import { isAtWork } from './isAtWork';

/** How it stands, who the other one is, and by when the work is due. */
export function MissionFacts({ mission, isTasker }: { mission: Mission; isTasker: boolean }) {
  // Here review_deadline_timestamp is shown as the time of acceptance; a mission without it has no
  // such line.
  const { status, submission_deadline_timestamp: deadline, review_deadline_timestamp: acceptedAt } = mission;
  // The other one of the two: a tasker sees the requester, a requester the tasker. The name is
  // both the text of the link and the key to the profile it opens.
  const username = isTasker ? mission.requester_username : mission.tasker_username;
  return (
    <Card>
      <Facts>
        <Fact label={translate('mission_status')}>
          <MissionStatusLozenge status={status} />
        </Fact>
        <Fact label={translate(isTasker ? 'mission_offer_by' : 'mission_done_by')}>
          <RootLink isTarget to={{ type: 'root.profile', payload: { username } }}>
            {username}
          </RootLink>
        </Fact>
        {acceptedAt && <Fact label={translate('mission_accepted_at')}>{formatDateTime(acceptedAt)}</Fact>}
        {/* Whoever has handed in their work is not late any more. */}
        {isAtWork(status) && status !== 'reviewing' && (
          <Fact label={translate('deadline_for_work_submission')}>
            <Lozenge variant="warning-light" size="md">
              {formatDateTime(deadline)}
            </Lozenge>
          </Fact>
        )}
      </Facts>
    </Card>
  );
}

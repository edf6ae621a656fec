/*
 * Turns one group of applications into rows, or into a message when the group is empty. Approved
 * ones get a row about starting; the others get one about the decision.
 */
import { translate } from '@/i18n';
import { Message } from '@/ui/classic/Message';
import type { MissionOfferApplication } from '../../records';
import { ApprovedApplication } from './ApprovedApplication';
import { ReviewingApplication } from './ReviewingApplication';

/** Those of one status. */
export function ApplicationList({
  applications,
  mayChoose,
}: {
  applications: MissionOfferApplication[];
  mayChoose: boolean;
}) {
  if (applications.length === 0) return <Message message={translate('no_applicants')} />;
  // A missing status counts as reviewing, just as in the grouping, so such a record gets the row
  // that fits its tab. The id as key keeps an open question with its applicant when the list
  // changes.
  return applications.map(({ id, username, status = 'reviewing', attachment_url, last_mission_id }) =>
    status === 'approved' ? (
      <ApprovedApplication key={id} id={id} username={username} lastMissionId={last_mission_id} mayStart={mayChoose} />
    ) : (
      <ReviewingApplication
        key={id}
        id={id}
        username={username}
        status={status}
        attachmentUrl={attachment_url}
        mayChoose={mayChoose}
      />
    ),
  );
}

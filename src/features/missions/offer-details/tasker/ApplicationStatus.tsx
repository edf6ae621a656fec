import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { Message } from '@/ui/classic/Message';
import type { MissionOfferApplication } from '../../records';

const looks = { reviewing: 'warning', approved: 'success', rejected: 'danger' } as const;

/** What its owner says to the reader's application. Until they have read it, and where we know nothing else, it waits. */
export function ApplicationStatus({ application }: { application?: MissionOfferApplication }) {
  const given = application?.status ?? 'reviewing';
  const status = given in looks ? given : 'reviewing';
  return (
    <Alert variant={looks[status]} testID="application-status">
      <Message type={looks[status]} message={translate(`mission_offer_${status}_application`)} />
    </Alert>
  );
}

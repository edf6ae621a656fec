import { useState } from 'react';
import { translate } from '@/i18n';
import { Tabs } from '@/ui/classic/Tabs';
import type { ApplicationStatus, MissionOfferApplication } from '../../records';
import { ApplicationList } from './ApplicationList';

const statuses: ApplicationStatus[] = ['reviewing', 'approved', 'rejected'];

interface Props {
  applications: MissionOfferApplication[];
  /** There is a place left for whoever is chosen. */
  mayChoose: boolean;
}

/** In the order of what their owner has to do: choose first, then see who starts. */
export function ApplicantGroups({ applications, mayChoose }: Props) {
  const groupOf = (wanted: ApplicationStatus) => applications.filter(({ status = 'reviewing' }) => status === wanted);
  const [shown, setShown] = useState(() => statuses.find(status => groupOf(status).length > 0) ?? 'reviewing');
  const items = statuses.map(value => ({
    value,
    testID: `applicants-${value}`,
    text: `${translate(`status_${value}`)} (${groupOf(value).length})`,
  }));
  return (
    <>
      <Tabs items={items} value={shown} onChange={setShown} />
      <ApplicationList applications={groupOf(shown)} mayChoose={mayChoose} />
    </>
  );
}

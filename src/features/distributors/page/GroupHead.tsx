import { PageHead } from '@/navigation/location/PageHead';
import { useWayBack } from '../learn-and-earn';
import type { MlmGroup } from './groups';
import { nameOfGroup } from './groups';

/** What the open group is called. From the courses it leads back to where somebody came from. */
export function GroupHead({ group }: { group?: MlmGroup }) {
  const back = useWayBack();
  return <PageHead title={nameOfGroup(group)} back={group === 'learn-and-earn' ? back : undefined} />;
}

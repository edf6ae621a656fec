import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import type { Mission } from '../records';
import { MissionItem } from './MissionItem';

interface Props extends LoadedList {
  missions: Mission[];
  isRequester: boolean;
}

/** The missions of one tab. */
export const MissionsList = withLoading({ displayWhileLoading: true, verticalItemSpacing: 'none' })(
  ({ missions, meta, error, isRequester }: Props) => {
    // Before the first answer nobody knows whether there are any.
    if (missions.length === 0) return meta && !error && <EmptyBox title={translate('missions_none')} />;
    return missions.map(one => <MissionItem key={one.id} mission={one} isRequester={isRequester} />);
  },
);

/*
 * Loads how the user stands, follows the live news about it, and shows either their room or the
 * ways into one, with any locked reward below. Both the first load and the live list's reload go
 * through the same request, and the answer comes back through the store.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { usePrevious, useUpdate } from '@/core/hooks';
import { useLiveList } from '@/navigation/location/useLiveList';
import { scrollIntoView } from '@/ui/base/scrollIntoView';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { followCurrentRoom, minerInfo } from '../actions';
import { LockedReward } from '../locked/LockedReward';
import { styles } from '../styles';
import { OwnRoom } from './OwnRoom';
import { RoomsActionContainer } from './RoomsActionContainer';
import { minerInfoSlice } from './slice';

interface Props {
  onClickCreateRoom(): void;
  onClickQuickJoinRoom(roomId: null): void;
  isLgScreen: boolean;
}

/** Where a signed-in user stands: in a room, or before the ways into one. It follows what others do there. */
export function OwnPlace({ isLgScreen, ...on }: Props) {
  const dispatch = useDispatch();
  const { info, error } = useSelector(minerInfoSlice.select);
  const load = () => void dispatch(minerInfo.request());
  useLiveList({ ...followCurrentRoom, reload: load });
  useEffect(load, []);

  // Whoever joined in the list below has to see what came of it.
  const place = useRef<View>(null);
  const isIn = Boolean(info?.current_room);
  // Having no info yet doesn't count as being outside. A user who is already in a room when the
  // page loads goes from unknown to inside and isn't scrolled; one who joins goes from outside to
  // inside and is.
  const wasOutside = usePrevious(info !== null && !isIn);
  useUpdate(() => {
    if (isIn && wasOutside) scrollIntoView(place.current);
  }, [isIn]);

  // The error comes first because a failed load also empties the info, which would otherwise show
  // the skeleton. A request clears the error but keeps known info, so a reload leaves the room on
  // screen.
  if (error) return <LoadFailed isPart message={error} onReload={load} />;
  if (!info) return <Skeleton rows={2} />;
  return (
    <View ref={place} style={styles.wide}>
      {info.current_room ? (
        <OwnRoom miner={info} room={info.current_room} isLgScreen={isLgScreen} />
      ) : (
        <RoomsActionContainer {...on} isLgScreen={isLgScreen} />
      )}
      <LockedReward kovraRewardLock={info.kovra_reward_lock} />
    </View>
  );
}

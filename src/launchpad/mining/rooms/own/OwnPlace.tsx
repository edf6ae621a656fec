/*
 * Loads the miner's info and chooses by it: the own room if `current_room` is set, otherwise the
 * ways into one, with the locked reward below either. While the screen is in front it is
 * subscribed to the current room. The info is requested when the screen comes to the front, after
 * missed socket messages and when the user retries.
 */
import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useMissedMessages } from '@/core/socket';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { followCurrentRoom, minerInfo } from '../actions';
import { LockedReward } from '../locked/LockedReward';
import { OwnRoom } from './OwnRoom';
import { RoomsActionContainer } from './RoomsActionContainer';
import { minerInfoSlice } from './slice';

interface Props {
  onClickCreateRoom(): void;
  /**
   * A quick join names no room, and the type null keeps anyone from passing one.
   */
  onClickQuickJoinRoom(roomId: null): void;
  isLgScreen: boolean;
}

/** Where a signed-in user stands: in a room, or before the ways into one. It follows what others do there. */
export function OwnPlace({ isLgScreen, ...on }: Props) {
  const dispatch = useDispatch();
  const { info, error } = useSelector(minerInfoSlice.select);
  const isInFront = useContext(FocusedContext);
  const load = () => void dispatch(minerInfo.request());
  // Subscribing comes before loading, so that a change in the room while the answer is under way
  // is not missed. The cleanup ends the subscription when the screen goes to the back as well as
  // when it unmounts.
  useEffect(() => {
    if (!isInFront) return;
    dispatch(followCurrentRoom.subscribe());
    load();
    return () => void dispatch(followCurrentRoom.unsubscribe());
  }, [isInFront]);
  // Behind another screen nothing needs to be loaded, since the effect above loads when this one
  // comes back to the front.
  useMissedMessages(() => {
    if (isInFront) load();
  });

  // The error is checked before the info, so a failed reload replaces even a room that was already
  // shown. Without an error, missing info means that the first answer has yet to come.
  if (error) return <LoadFailed isPart message={error} onReload={load} />;
  if (!info) return <Skeleton rows={2} />;
  return (
    <>
      {info.current_room ? (
        <OwnRoom miner={info} room={info.current_room} isLgScreen={isLgScreen} />
      ) : (
        <RoomsActionContainer {...on} isLgScreen={isLgScreen} />
      )}
      <LockedReward kovraRewardLock={info.kovra_reward_lock} />
    </>
  );
}

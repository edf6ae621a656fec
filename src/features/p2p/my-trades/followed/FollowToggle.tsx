/*
 * A tick box that follows or unfollows one item. The tick changes at once, before the server has
 * answered, and the action's onEnd settles whether it stays.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { useUpdate } from '@/core/hooks';
import { translate } from '@/i18n';
import { CheckBox } from '@/ui/kit/CheckBox';
import { followTrade, unfollowTrade } from './actions';
import type { FollowableType } from './records';

interface FollowToggleProps {
  followableType: FollowableType;
  followableId: number | string;
  isFollowed?: boolean;
}

/** Goes on watching what something is worth, or no longer. */
export function FollowToggle({ followableType, followableId, isFollowed = false }: FollowToggleProps) {
  const dispatch = useDispatch();
  const [isTicked, setTicked] = useState(isFollowed);
  const [isRunning, setRunning] = useState(false);
  // State takes up the prop only on mount, so a later isFollowed has to be copied in.
  useUpdate(() => setTicked(isFollowed), [isFollowed]);
  // Stands below the other hooks, so that their order is the same on every render.
  if (!useServerEnv('follow_trade_published')) return null;

  const toggle = () => {
    const change = isTicked ? unfollowTrade : followTrade;
    setTicked(!isTicked);
    setRunning(true);
    // isTicked is still the value from before the press here, so a failure puts the old tick back.
    const onEnd = (isDone: boolean) => {
      setRunning(false);
      if (!isDone) setTicked(isTicked);
    };
    dispatch(change({ followableType, followableId, onEnd }));
  };
  // Presses are ignored while a change is running, so two opposite requests never overlap.
  return (
    <CheckBox
      testID={`followable-id-${followableId}`}
      title={translate('follow')}
      labelType="l4"
      checked={isTicked}
      onPress={() => !isRunning && toggle()}
    />
  );
}

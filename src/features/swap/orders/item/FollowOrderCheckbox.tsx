import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { useUpdate } from '@/core/hooks';
import { translate } from '@/i18n';
import { CheckBox } from '@/ui/kit/CheckBox';
import type { SwapOrder } from '../records';
import { followOrder, unfollowOrder } from './actions';

/** Goes on watching what became of a swap, or no longer. */
export function FollowOrderCheckbox({ swap }: { swap: SwapOrder }) {
  const { ref, is_followed: isFollowed = false, source_coin: sourceCoin, destination_coin: destinationCoin } = swap;
  const dispatch = useDispatch();
  const [isTicked, setTicked] = useState(isFollowed);
  useUpdate(() => setTicked(isFollowed), [isFollowed]);
  // A double tap is one wish: its second half may not take it back, nor overtake the first on the way.
  const isUnderWay = useRef(false);

  const toggle = () => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    sendEventLog('Swap: follow swap order', { action: isTicked ? 'unfollow' : 'follow', sourceCoin, destinationCoin });
    setTicked(!isTicked);
    const change = isTicked ? unfollowOrder : followOrder;
    const onAnswer = (isDone: boolean) => {
      isUnderWay.current = false;
      if (!isDone) setTicked(isTicked);
    };
    dispatch(change({ ref, onAnswer }));
  };
  return <CheckBox title={translate('follow')} labelType="l4" checked={isTicked} onPress={toggle} />;
}

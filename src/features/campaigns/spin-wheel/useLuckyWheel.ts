import { useContext, useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { RouteAction } from '@/core/location/records';
import { useIsLoggedIn } from '@/core/session';
import { stateGo } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { useLoginHere } from '@/navigation/location/useLoginHere';
import { getRandomGift, resetResultGift, verifyhasWheelOfSpin } from './actions';
import { type GiftCondition, giftsOf, type WheelCampaign } from './records';
import { selectIsDrawing, selectNextCondition, selectResultGift, selectRuleSpinWheel } from './slice';

/** Where each part of a gift is earned. */
const placeOf: Record<GiftCondition['type'], RouteAction> = {
  kyc: { type: 'root.kyc' },
  sale: { type: 'root.swapForm', payload: { mode: 'swap', currency: 'usdt', destinationCurrency: 'zar' } },
};

/** One of the slots that hold the gift. */
function slotOf(gifts: string[], gift: string | null) {
  const slots = gifts.flatMap((one, at) => (one === gift ? [at] : []));
  return slots[Math.floor(Math.random() * slots.length)];
}

/**
 * A campaign's wheel, from the press to the gift: what `Wheel`, and then `ReturnGiftPopup` is given. Beside them stands
 * `NoPermissionPopup`, for whoever has no turn left.
 */
export function useLuckyWheel(entityType: WheelCampaign) {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  const logInHere = useLoginHere();
  const isInFront = useContext(FocusedContext);
  const gift = useSelector(selectResultGift);
  const next = useSelector(selectNextCondition);
  const hasTurn = useSelector(selectRuleSpinWheel);
  const isDrawing = useSelector(selectIsDrawing);
  // One that came after its reader had left needs no ride any more.
  const [hasStopped, setHasStopped] = useState(gift !== null);
  const gifts = giftsOf[entityType];
  const giftSelected = useMemo(() => slotOf(gifts, gift), [gifts, gift]);

  useEffect(() => {
    if (isLoggedIn) dispatch(verifyhasWheelOfSpin.request({ entityType }));
    return () => void dispatch(resetResultGift());
  }, [entityType, isLoggedIn, dispatch]);
  useEffect(() => {
    if (!gift) setHasStopped(false);
  }, [gift]);

  const onClosePopup = () => void dispatch(resetResultGift());
  return {
    optionSpinWheel: { gifts, isDrawing },
    hasTurn,
    giftSelected,
    onStart: () => void (isLoggedIn ? dispatch(getRandomGift.request({ entityType })) : logInHere()),
    onWin: () => setHasStopped(true),
    giftName: gift ?? '',
    // A gift that stands nowhere on the wheel was won all the same.
    isOpenGiftResult: isInFront && gift !== null && (hasStopped || giftSelected === undefined),
    onClosePopup,
    /** To the gift, or to what it still asks for. */
    onUnlockGift() {
      onClosePopup();
      dispatch(stateGo(next ? placeOf[next] : { type: 'root.dashboard.wallets' }));
    },
  };
}

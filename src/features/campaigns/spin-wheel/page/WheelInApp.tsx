/*
 * Turns the wheel on the app's orders and makes no request of its own. A press posts the start
 * message, the app answers through `host.stopWheelAt`, the slot it names sets `Wheel` turning, and
 * the end of the ride is posted back.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { stateGo, useLocationType } from '@/navigation';
import { host } from '@/platform/host';
import { DATA_EMIT_START_SPIN, DATA_EMIT_SUCCESS_SPIN } from '../messages';
import { giftsOf } from '../records';
import { SpinWheelWeb } from './SpinWheelWeb';
import { useWheelCampaign } from './useWheelCampaign';

/** The wheel inside the phone app, which asks for the gift and names it. */
export function WheelInApp() {
  const dispatch = useDispatch();
  const type = useLocationType();
  const gifts = giftsOf[useWheelCampaign()];
  const [isDrawing, setIsDrawing] = useState(false);
  const [giftSelected, setGiftSelected] = useState<number>();
  useEffect(() => {
    // Called without a slot when there is nothing to stop at: the button is free again and the
    // wheel stays still.
    host.stopWheelAt = slot => {
      setIsDrawing(false);
      setGiftSelected(slot);
    };
    return () => {
      host.stopWheelAt = undefined;
    };
  }, []);

  const handleStart = () => {
    const app = host.ReactNativeWebView;
    if (!app?.postMessage) return void dispatch(stateGo({ type })); // no app is there: the page can do it alone
    setIsDrawing(true);
    app.postMessage(DATA_EMIT_START_SPIN);
  };
  const handleWin = () => {
    // `Wheel` turns when the slot changes, so slot 3 twice in a row would not turn it again
    // without this reset.
    setGiftSelected(undefined);
    host.ReactNativeWebView?.postMessage?.(DATA_EMIT_SUCCESS_SPIN);
  };
  return (
    <SpinWheelWeb
      optionSpinWheel={{ gifts, isDrawing }}
      isOpenGiftResult={false}
      onUnlockGift={() => {}}
      {...{ giftSelected, handleStart, handleWin }}
    />
  );
}

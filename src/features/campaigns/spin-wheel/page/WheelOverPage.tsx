import { NoPermissionPopup } from '../NoPermissionPopup';
import type { WheelCampaign } from '../records';
import { useLuckyWheel } from '../useLuckyWheel';
import { SpinWheelWeb } from './SpinWheelWeb';

interface Props {
  entityType: WheelCampaign;
  onClose(): void;
}

/** A campaign's wheel over the open page, with all that it may have to say. */
export function WheelOverPage({ entityType, onClose }: Props) {
  const { onStart, onWin, ...spin } = useLuckyWheel(entityType);
  const isUnderWay = spin.optionSpinWheel.isDrawing || spin.giftSelected !== undefined;
  return (
    <>
      <SpinWheelWeb
        {...spin}
        isShowOverlay
        handleStart={onStart}
        handleWin={onWin}
        onClose={isUnderWay ? undefined : onClose} // nobody misses what they have won
      />
      <NoPermissionPopup />
    </>
  );
}

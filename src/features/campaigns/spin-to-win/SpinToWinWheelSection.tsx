/*
 * Joins the wheel's hook to the pieces that show it. The hook supplies the options, the drawn gift
 * and the callbacks: the wheel calls start and win, and the gift popup opens on the hook's own
 * flag. The popup for a refused spin gets no state from here, as it reads the store itself, while
 * the one about rewards hangs on local state.
 */
import { useState } from 'react';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { useLgScreen } from '@/ui/kit/config/screens';
import { NoPermissionPopup, ReturnGiftPopup, useLuckyWheel, WheelOfSpinner } from '../spin-wheel';
import { ENTITY_TYPE_OF_SPIN_TO_WIN } from '../spin-wheel/records';
import { RewardSteps } from './RewardSteps';
import { RewardsPopup } from './RewardsPopup';

/** The wheel, with what it says at the end: the gift, or that there is no turn left. */
export function SpinToWinWheelSection() {
  const stateGo = useStateGo();
  const isLgScreen = useLgScreen();
  // Start and win are taken out because the wheel knows them by other names, `onStartSpin` and
  // `onSuccessSpinWheel`.
  const { onStart, onWin, ...wheel } = useLuckyWheel(ENTITY_TYPE_OF_SPIN_TO_WIN);
  const [isTelling, setTelling] = useState(false);
  return (
    <>
      <WheelOfSpinner
        {...{ isLgScreen }}
        optionSpinWheel={wheel.optionSpinWheel}
        hasTurn={wheel.hasTurn}
        giftSelected={wheel.giftSelected}
        onStartSpin={onStart}
        onSuccessSpinWheel={onWin}
        onOpenSpinWheel={() => stateGo({ type: 'root.spinToWinWheel' })}
        onOpenToRewards={() => setTelling(true)}
      />
      <ReturnGiftPopup
        {...{ isLgScreen }}
        isOpenGiftResult={wheel.isOpenGiftResult}
        giftName={wheel.giftName}
        onUnlockGift={wheel.onUnlockGift}
        onClosePopup={wheel.onClosePopup}
      />
      <NoPermissionPopup>
        <RewardSteps head={translate('spin_no_turn')} />
      </NoPermissionPopup>
      <RewardsPopup isOpen={isTelling} onClose={() => setTelling(false)} />
    </>
  );
}

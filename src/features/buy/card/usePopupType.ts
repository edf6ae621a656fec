import { useState } from 'react';
import { useStateGo } from '@/core/location';
import { useLocationStateParams } from '@/navigation';
import { isNativeApp } from '@/platform/target';

type PopupType = 'payment_confirm' | 'payment_status';

/**
 * The popup that is open, and the way to open another or none. On the website its name stands in the address, so that the
 * browser's way back closes it; on the phone each address would be a screen of its own, without what was typed.
 */
export function usePopupType() {
  const stateGo = useStateGo();
  const named = useLocationStateParams().popupType as PopupType | undefined;
  const [own, setOwn] = useState(named);
  const show = (popupType?: PopupType) =>
    isNativeApp
      ? setOwn(popupType)
      : stateGo({ type: 'root.simplexCreate', payload: { popupType, noScrollTop: true } });
  return [isNativeApp ? own : named, show] as const;
}

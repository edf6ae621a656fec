/*
 * Shows a pressable picture that leads to the Solvira wheel. In the native app a press goes to a
 * separate route; elsewhere it sets local state, which mounts the wheel over this page until its
 * close callback clears it.
 */
import { useState } from 'react';
import { useStateGo } from '@/core/location';
import { getCurrentLocale, translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Surface } from '@/ui/base/Surface';
import { VImage } from '@/ui/classic/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { CampaignSection } from '../landing';
import { WheelOverPage } from '../spin-wheel';
import { ENTITY_TYPE_OF_SOLVIRA } from '../spin-wheel/records';

/** Opens the wheel: over the page, and on phones on one of its own. */
export function WheelOfSpinnerBanner() {
  const stateGo = useStateGo();
  const isWide = useLgScreen();
  const [isOpen, setOpen] = useState(false);
  const open = () => void (isNativeApp ? stateGo({ type: 'root.solviraSpinWheel' }) : setOpen(true));
  // The pictures exist under two language names, so a locale such as `fr` takes the English one:
  // on a wide screen that is `spiner-banner-desktop-en.png`.
  const language = getCurrentLocale() === 'vi' ? 'vi' : 'en';
  return (
    <CampaignSection>
      <Surface aria-label={translate('wheel_open')} onPress={open}>
        <VImage
          src={`/solvira-visual/spiner-banner-${isWide ? 'desktop' : 'mobile'}-${language}.png`}
          height={isWide ? 300 : 180}
          borderRadius={4}
        />
      </Surface>
      {isOpen && <WheelOverPage entityType={ENTITY_TYPE_OF_SOLVIRA} onClose={() => setOpen(false)} />}
    </CampaignSection>
  );
}

/*
 * Chooses between two views of the wheel by a flag in the address's query: the one for the phone
 * app, or the site's page with a button that opens the wheel as an overlay. On the site, the state
 * of the spin comes from useLuckyWheel and is handed to the overlay.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { useLocationQuery } from '@/navigation';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { IN_APP } from '../messages';
import { NoPermissionPopup } from '../NoPermissionPopup';
import { useLuckyWheel } from '../useLuckyWheel';
import { SpinWheelWeb } from './SpinWheelWeb';
import { useWheelCampaign } from './useWheelCampaign';
import { WheelInApp } from './WheelInApp';

/** The wheel of a campaign on the website, which the phone app shows too. */
export const WheelPage = () => (useLocationQuery()[IN_APP] ? <WheelInApp /> : <WheelOnSite />);

/**
 * The spin's state lives here and not in the overlay, so it outlasts closing and opening it again.
 */
function WheelOnSite() {
  const [isOpen, setOpen] = useState(true);
  const { onStart, onWin, ...spin } = useLuckyWheel(useWheelCampaign());
  // Only undefined means that no gift is there; a null gift would still count as under way.
  const isUnderWay = spin.optionSpinWheel.isDrawing || spin.giftSelected !== undefined;
  const close = isUnderWay ? undefined : () => setOpen(false); // nobody misses what they have won
  return (
    <View style={styles.page}>
      <VText heading={PAGE_HEADING} type="h2">
        {translate('wheel_title')}
      </VText>
      <Button title={translate('wheel_open')} onPress={() => setOpen(true)} />
      {isOpen && <SpinWheelWeb {...spin} isShowOverlay handleStart={onStart} handleWin={onWin} onClose={close} />}
      <NoPermissionPopup />
    </View>
  );
}

const styles = StyleSheet.create({ page: { alignItems: 'center', gap: 24, paddingVertical: 64 } });

/*
 * Puts the card for solo mining together around `press` in `miningKovraSlice`, which tells how far
 * a press of the mine button has got. Two of its values keep the code dialog on the screen, and
 * "mined" shows the popup. Visitors who are not logged in see an invitation and the button;
 * balance, speed, friends and extra info need a current user.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/app-state';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import type { VideoPopupHandle } from '@/ui/media';
import { requestExtensionPopup } from '../actions';
import { miningKovraSlice } from '../slice';
import { ExtensionIframe } from './ExtensionIframe';
import { KovraExtraInfo } from './KovraExtraInfo';
import { KovraUserBalance } from './KovraUserBalance';
import { MineCodeDialog } from './MineCodeDialog';
import { MiningKovraSpeed } from './MiningKovraSpeed';
import { MiningPowerDialog } from './MiningPowerDialog';
import { RemindFriends } from './RemindFriends';
import { SoloMineButton } from './SoloMineButton';

/** The user's KOVRA and the button that makes it more. */
export function KovraSoloMining() {
  const dispatch = useDispatch();
  const currentUser = useCurrentUser();
  const { press, soloMiningPowerHourly, kycReferralsNeed } = useSelector(miningKovraSlice.select);
  // `onBoost` opens the power dialog, and the dialog closes itself through the same setter, so
  // this state stays local while the mining itself is in the store.
  const [isPowerOpen, setPowerOpen] = useState(false);
  // Handed to `ExtensionIframe` to be filled with the popup's handle. It is null at first, which
  // is why `show` is called with `?.`.
  const popup = useRef<VideoPopupHandle>(null);
  // Requested once on mount, ahead of any press. `void` makes the effect return undefined, since
  // React takes whatever an effect returns for its cleanup function.
  useEffect(() => void dispatch(requestExtensionPopup()), []);
  // Tied to `press`, so the popup comes when the value turns to "mined" and not again at each
  // render while it stays there.
  useUpdate(() => {
    if (press === 'mined') popup.current?.show();
  }, [press]);
  // One condition covers both code states, so going from "needs code" to "code sent" keeps the
  // same dialog mounted along with its state. The power dialog and the popup stand outside the
  // check for a user and are mounted for visitors too.
  return (
    <View testID="kovra-solo-mining" style={styles.card}>
      {currentUser ? <KovraUserBalance /> : <VText type="h4">{translate('mine_kovra_first')}</VText>}
      <SoloMineButton />
      {(press === 'needs code' || press === 'code sent') && <MineCodeDialog />}
      {currentUser && (
        <>
          <MiningKovraSpeed soloMiningPowerHourly={soloMiningPowerHourly} onBoost={() => setPowerOpen(true)} />
          <RemindFriends />
          <KovraExtraInfo currentUser={currentUser} kycReferralsNeed={kycReferralsNeed} />
        </>
      )}
      <MiningPowerDialog
        soloMiningPowerHourly={soloMiningPowerHourly}
        miningPowerDialogOpen={isPowerOpen}
        setMiningPowerDialogOpen={setPowerOpen}
      />
      <ExtensionIframe iframeDialogRef={popup} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
});

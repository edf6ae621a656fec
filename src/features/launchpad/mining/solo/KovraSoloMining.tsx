/*
 * Lays out the solo mining card: balance, button and reminder in one part, speed and ambassador
 * hints in the other, which needs a current user. Much hangs on `press` in the mining slice:
 * 'needs code' and 'code sent' bring up the code dialog, and 'mined' shows the popup through its
 * ref. The hourly power passes through here, so that the speed line and the power dialog tell the
 * same figure.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useUpdate } from '@/core/hooks';
import { useCurrentUser } from '@/core/session';
import { loadWords, translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import type { VideoPopupHandle } from '@/ui/media';
import { later } from '@/ui/shared/later';
import { requestExtensionPopup } from '../actions';
import { miningKovraSlice, selectIsAnalysed } from '../slice';
import { ExtensionIframe } from './ExtensionIframe';
import { KovraExtraInfo } from './KovraExtraInfo';
import { KovraUserBalance } from './KovraUserBalance';
import { MiningKovraSpeed } from './MiningKovraSpeed';
import { MiningPowerDialog } from './MiningPowerDialog';
import { RemindFriends } from './RemindFriends';
import { SoloMineButton } from './SoloMineButton';

// Few are asked for a code, and what is said of one stands among the words of accounts.
const MineCodeDialog = later(async () => {
  // Words and dialog load side by side, and the dialog is handed over only when both are done, so
  // that it doesn't appear with its texts still on their way.
  const [{ MineCodeDialog }] = await Promise.all([import('./MineCodeDialog'), loadWords('account')]);
  return MineCodeDialog;
}, null);

/** The user's KOVRA and the button that makes it more. */
export function KovraSoloMining() {
  const dispatch = useDispatch();
  const currentUser = useCurrentUser();
  const { press, kycReferralsNeed, ...figures } = useSelector(miningKovraSlice.select);
  // Undefined until the figures are analysed, so that both children write '--' instead of a number
  // that isn't confirmed yet.
  const soloMiningPowerHourly = useSelector(selectIsAnalysed) ? figures.soloMiningPowerHourly : undefined;
  const [isPowerOpen, setPowerOpen] = useState(false);
  const isWide = useLgScreen();
  const popup = useRef<VideoPopupHandle>(null);
  // Asks on mounting and again when the user's id changes. `void` keeps the effect from returning
  // what dispatch gives, since React takes a returned value for a cleanup.
  useEffect(() => void dispatch(requestExtensionPopup()), [currentUser?.id]); // a logout forgets it
  // If the ref holds nothing at this moment, the popup is left out and nothing throws.
  useUpdate(() => {
    if (press === 'mined') popup.current?.show();
  }, [press]);
  return (
    <View testID="kovra-solo-mining" style={[styles.card, isWide && styles.beside]}>
      <View style={[styles.part, isWide && styles.half]}>
        {currentUser ? <KovraUserBalance /> : <VText type="h4">{translate('mine_kovra_first')}</VText>}
        <SoloMineButton />
        {currentUser && <RemindFriends />}
      </View>
      {currentUser && (
        <View style={[styles.part, isWide && styles.half]}>
          <MiningKovraSpeed soloMiningPowerHourly={soloMiningPowerHourly} onBoost={() => setPowerOpen(true)} />
          <KovraExtraInfo currentUser={currentUser} kycReferralsNeed={kycReferralsNeed} />
        </View>
      )}
      {(press === 'needs code' || press === 'code sent') && <MineCodeDialog />}
      <MiningPowerDialog
        soloMiningPowerHourly={soloMiningPowerHourly}
        miningPowerDialogOpen={isPowerOpen}
        setMiningPowerDialogOpen={setPowerOpen}
      />
      <ExtensionIframe iframeDialogRef={popup} />
    </View>
  );
}

/**
 * `half` gives both parts an equal share of the row; it goes with `beside`, on wide screens only.
 */
const styles = StyleSheet.create({
  card: { gap: 16, padding: 16, borderRadius: 4, backgroundColor: COLORS.white },
  beside: { flexDirection: 'row', gap: 48, padding: 24 },
  part: { gap: 16 },
  half: { flex: 1 },
});

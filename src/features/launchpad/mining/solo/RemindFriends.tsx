/*
 * Offers a button that has inactive friends reminded, with the counts of active and inactive ones
 * below it in native apps. The counts come from the mining slice, but that the button was pressed
 * is known only here, so mounting anew enables it again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { requestRemindFriendsToMineKovra } from '../actions';
import { miningKovraSlice, selectIsAnalysed } from '../slice';

/** Friends who forgot to mine are told, once a visit. */
export function RemindFriends() {
  const dispatch = useDispatch();
  const { activeDownlines = 0, inactiveDownlines = 0 } = useSelector(miningKovraSlice.select);
  const [isEnabled, setEnabled] = useState(true);
  // Only analysed figures can prove that there is nobody, since missing counts fall back to 0.
  // With 0 active and 3 inactive the button works; with 3 and 0 it is drawn but disabled.
  const hasNobody = useSelector(selectIsAnalysed) && activeDownlines + inactiveDownlines === 0;
  // This has to stay below the hooks, which React needs in the same number and order on each
  // render.
  if (hasNobody) return null;
  const remind = () => {
    dispatch(requestRemindFriendsToMineKovra());
    // Disabled without waiting for an answer, so a failed request doesn't bring the button back.
    setEnabled(false);
  };
  return (
    <View style={styles.part}>
      <Button
        testID="remind-mine-kovra"
        type="light"
        fullWidth
        title={translate('remind_friends_to_mine_kovra')}
        disabled={!isEnabled || inactiveDownlines === 0}
        onPress={remind}
      />
      {isNativeApp && (
        <>
          <VText bold>{translate('downlines')}</VText>
          <View testID="downlines" style={styles.friends}>
            <VText style={styles.half}>{translate('downlines_active', { count: activeDownlines })}</VText>
            <VText style={styles.half}>{translate('downlines_inactive', { count: inactiveDownlines })}</VText>
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: 12 },
  friends: { flexDirection: 'row', padding: 12, borderWidth: 1, borderColor: COLORS.gray200, borderRadius: 4 },
  half: { flex: 1 },
});

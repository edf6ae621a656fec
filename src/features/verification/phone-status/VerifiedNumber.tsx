/*
 * The line for a verified number: the number itself if the parent wants it, and a button that
 * opens the dialog to remove it. The number is read from the private profile, which this component
 * loads into the store itself.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { loadPrivateProfile } from '@/features/p2p/offers/profile/actions';
import { selectProfileSummary } from '@/features/p2p/offers/profile/feature';
import { translate } from '@/i18n';
import { tallTarget } from '@/ui/base/touchTarget';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { RemovePhoneDialog } from './RemovePhoneDialog';

export function VerifiedNumber({ isShown }: { isShown?: boolean }) {
  const dispatch = useDispatch();
  // Without the number on show, the profile isn't requested. If isShown turns true later, it is
  // loaded then.
  useEffect(() => {
    if (isShown) dispatch(loadPrivateProfile());
  }, [isShown, dispatch]);
  // May be missing until the profile has arrived. The text is empty then, but the remove button
  // already works.
  const { privateProfile } = useSelector(selectProfileSummary);
  const [isRemoving, setRemoving] = useState(false);
  return (
    <View style={styles.line}>
      {isShown && (
        <VText type="l4" color="text500">
          {privateProfile?.phone_number}
        </VText>
      )}
      <Button
        type="text"
        size="small"
        paddingHorizontal="0x"
        title={translate('phone_remove')}
        titleProps={{ type: 'l4' }}
        style={tallTarget(20)}
        accessibilityLabel={translate('phoneRequestRemoval')}
        onPress={() => setRemoving(true)}
      />
      <RemovePhoneDialog showModal={isRemoving} onClose={() => setRemoving(false)} />
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 8 } });

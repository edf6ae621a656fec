/*
 * Lets the user edit the profile name and sends it, trimmed, through updateProfile. What is typed
 * lives in this component; the saved name comes from the user record and the busy mark from the
 * slice, which the volume choice shares.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Input } from '@/ui/kit/Input';
import { VText } from '@/ui/kit/VText';
import { updateProfile } from './actions';
import { settingsProfile } from './slice';

/**
 * Counted after trimming: " L " is one character and too short.
 */
const SHORTEST = 2;
const LONGEST = 40;

/** The name on the user's profile. */
export function NameForm({ user }: { user: CurrentUserRecord }) {
  const dispatch = useDispatch();
  const { submitted } = useSelector(settingsProfile.select);
  // Undefined means untouched, and the field then follows the saved name. An emptied field is an
  // empty string, which stays empty instead of falling back.
  const [typed, setTyped] = useState<string>();
  const [isTried, setTried] = useState(false);
  const { name: saved = '', trading_volume_display_mode } = user;
  const name = typed ?? saved;
  const isTooShort = name.trim().length < SHORTEST;
  // Reached from the keyboard as well as the button, so the checks stand here. Marking the try
  // first shows the error even if the field never lost focus.
  const save = () => {
    setTried(true);
    // A choice about the volume may be on its way: the old one would go out after it.
    if (!isTooShort && !submitted) dispatch(updateProfile({ name: name.trim(), trading_volume_display_mode }));
  };
  return (
    <View style={styles.form}>
      <Input
        id="profileName"
        label={translate('profile_name')}
        value={name}
        maxLength={LONGEST}
        error={isTried && isTooShort && translate('profile_name_short')}
        onChangeText={setTyped}
        onBlur={() => setTried(true)}
        onSubmitEditing={save}
      />
      <VText type="l4" color="text600">
        {translate('profile_name_seen')}
      </VText>
      <Button fullWidth title={translate('buttonUpdate')} loading={submitted} onPress={save} />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 12 } });

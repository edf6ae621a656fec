import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Authenticator } from './Authenticator';
import { AuthenticatorSelector } from './AuthenticatorSelector';
import { cancelActionConfirmation, setTrustThisDevice, submitAction } from './actions';
import { destinations } from './destinations';
import type { ActionConfirmation } from './records';
import { actionConfirmationsSlice } from './slice';
import { TouchId } from './TouchId';
import { TrustThisDeviceToggle } from './TrustThisDeviceToggle';
import { useWays, type Way } from './ways';

const labels = {
  fingerprint: 'settings_section_touch_id',
  smartphone: 'settings_section_authenticator_auth',
  mail: 'account_email',
} as const;

/** Lets the user confirm in one of their ways, or take the action back. */
export function ConfirmationForm({ confirmation }: { confirmation: ActionConfirmation }) {
  const dispatch = useDispatch();
  const { submitting, cancelling, trustThisDevice } = useSelector(actionConfirmationsSlice.select);
  const { ways, touchIdEnabledOnCurrentDevice } = useWays();
  const [chosen, choose] = useState<Way>();
  const way = chosen && ways.includes(chosen) ? chosen : ways[0];
  const kind = destinations[confirmation.actionable_type];
  const title = translate(kind?.title ?? 'change_setting');
  const form = {
    title,
    submitting: submitting || cancelling, // nobody confirms what they are taking back
    onConfirm: (code: string) => dispatch(submitAction(code)),
    trust: (
      <TrustThisDeviceToggle
        trustThisDevice={trustThisDevice}
        onToggleTrustDevice={trusts => dispatch(setTrustThisDevice(trusts))}
        submitting={submitting}
      />
    ),
    cancel: kind?.cancel && (
      <Button
        type="text"
        title={translate('button_cancel')}
        disabled={submitting}
        loading={cancelling}
        onPress={() => void dispatch(cancelActionConfirmation(confirmation))}
      />
    ),
    otherWays: ways.length > 1 && (
      <View role="radiogroup" aria-label={title} style={styles.ways}>
        {ways.map(name => (
          <AuthenticatorSelector
            key={name}
            authenticatorName={name}
            label={translate(labels[name])}
            selected={name === way}
            onSelect={choose}
          />
        ))}
      </View>
    ),
  };
  return way === 'fingerprint' ? (
    <TouchId {...form} touchIdEnabledOnCurrentDevice={touchIdEnabledOnCurrentDevice} />
  ) : (
    <Authenticator {...form} isMailed={way === 'mail'} />
  );
}

const styles = StyleSheet.create({ ways: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } });

/*
 * Picks the form for the current way and builds what both forms share. The first way from useWays
 * is used until the user chooses another. The picker and the trust switch are made here and passed
 * down as elements, so the forms below only have to place them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectAsksOnTrustedDevices } from '@/core/session';
import { translate } from '@/i18n';
import { Authenticator } from './Authenticator';
import { AuthenticatorSelector } from './AuthenticatorSelector';
import { TouchId } from './TouchId';
import { TrustThisDeviceToggle } from './TrustThisDeviceToggle';
import { useWays, type Way, type WayProps } from './ways';

interface Props extends Omit<WayProps, 'trust' | 'otherWays'> {
  trustThisDevice: boolean;
  onTrust: (trusts: boolean) => void;
}

/**
 * A new Way needs a translation key here, or the lookup below doesn't compile.
 */
const labels = {
  fingerprint: 'settings_section_touch_id',
  smartphone: 'settings_section_authenticator_auth',
  mail: 'account_email',
} as const;

/** Asks for a code, or a fingerprint, in the way that the user likes best. */
export function WaysForm({ trustThisDevice, onTrust, ...props }: Props) {
  const { title, submitting } = props;
  const { ways, touchIdEnabledOnCurrentDevice } = useWays();
  // Then trust would spare no code, and yet keep money here for a day.
  const asksOnTrusted = useSelector(selectAsksOnTrustedDevices);
  const [chosen, choose] = useState<Way>();
  // A choice counts only while it is still among the ways: if fingerprint was chosen and only mail
  // is left, mail is used.
  const way = chosen && ways.includes(chosen) ? chosen : ways[0];
  // With a single way there is nothing to pick, so the radio group is left out.
  const form = {
    ...props,
    trust: !asksOnTrusted && (
      <TrustThisDeviceToggle trustThisDevice={trustThisDevice} onToggleTrustDevice={onTrust} submitting={submitting} />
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
  // Whatever isn't a fingerprint is a typed code, also when there are no ways at all.
  return way === 'fingerprint' ? (
    <TouchId {...form} touchIdEnabledOnCurrentDevice={touchIdEnabledOnCurrentDevice} />
  ) : (
    <Authenticator {...form} isMailed={way === 'mail'} />
  );
}

const styles = StyleSheet.create({ ways: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } });

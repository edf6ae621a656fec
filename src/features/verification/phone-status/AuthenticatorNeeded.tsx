import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';

const settings = 'root.settings.authenticator';

/** Whoever holds the phone alone must not be able to take its number from the account. */
export function AuthenticatorNeeded() {
  const stateGo = useStateGo();
  return (
    <View style={styles.lines}>
      <VText>{translate('phone_remove_needs_authenticator')}</VText>
      {isBuilt(settings) && (
        <Button
          fullWidth
          title={translate('phone_authenticator_settings')}
          onPress={() => stateGo({ type: settings })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ lines: { gap: 16 } });

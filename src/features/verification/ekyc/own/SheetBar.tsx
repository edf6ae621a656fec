import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { takeOwnWayBack, useOwnWayBack } from '@/navigation/location/ownWayBack';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { PressableComponent } from '@/ui/kit/PressableComponent';
import { VText } from '@/ui/kit/VText';

/** The sheet covers the header of its screen: this stands in for it. From the first step back the sheet closes. */
export function SheetBar({ onClose }: { onClose(): void }) {
  // Drawn before the steps, whose own ways back come first.
  useOwnWayBack(onClose);
  return (
    <View style={styles.bar}>
      <PressableComponent accessibilityLabel={translate('back')} onPress={takeOwnWayBack} style={styles.back}>
        <Icon name="nav-icon-back" color="white" />
      </PressableComponent>
      <VText bold color="white">
        {translate('ekyc_identity_verification')}
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 44, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.violet1000 },
  back: { position: 'absolute', left: 0, width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});

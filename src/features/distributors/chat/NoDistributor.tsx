import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { VText } from '@/ui/kit/VText';
import { BenefitsIntroduction } from '../BenefitsIntroduction';

/** For who is in no network yet, and so has nobody to write to. */
export const NoDistributor = () => (
  <ContainerCompact>
    <View style={styles.page}>
      {!isNativeApp && (
        <VText heading={1} type="h3">
          {translate('chat')}
        </VText>
      )}
      <BenefitsIntroduction />
    </View>
  </ContainerCompact>
);

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 16 } });

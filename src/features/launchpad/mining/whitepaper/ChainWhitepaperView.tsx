import { StyleSheet, View } from 'react-native';
import { MultilingualFragment } from '@/features/company/fragments';
import { isWeb } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { VText } from '@/ui/kit/VText';

export const ChainWhitepaperView = () => (
  <Container>
    <View style={styles.page}>
      {isWeb && (
        <VText heading={1} type="h2">
          KOVRA Whitepaper
        </VText>
      )}
      <MultilingualFragment identifier="kovra-whitepaper" />
    </View>
  </Container>
);

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 16 } });

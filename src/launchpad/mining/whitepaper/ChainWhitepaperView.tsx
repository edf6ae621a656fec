/*
 * Shows the whitepaper by its identifier as a multilingual fragment, so its text is not kept here.
 */
import { View } from 'react-native';
import { MultilingualFragment } from '@/company/fragments';
import { Container } from '@/ui/base/Container';

export const ChainWhitepaperView = () => (
  <Container>
    <View style={{ paddingVertical: 16 }}>
      <MultilingualFragment identifier="kovra-whitepaper" />
    </View>
  </Container>
);

/*
 * Puts the banner and the list of games behind one guard, so that both hang on the `gamehub`
 * toggle together. The banner stands outside the `Container` because it brings its own, which lets
 * its background reach past the content.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { VText } from '@/ui/kit/VText';
import { FeatureToggleGuard } from '../../FeatureToggleGuard';
import { GamehubItems } from './GamehubItems';
import { HeaderSection } from './HeaderSection';

/** Games and campaigns that are like games, each with the way to it. */
export const GamehubListView = () => (
  <FeatureToggleGuard feature="gamehub">
    <HeaderSection />
    <Container>
      <View style={styles.list}>
        <VText heading={2} size={24} bold>
          {translate('gamehub_list')}
        </VText>
        <GamehubItems />
      </View>
    </Container>
  </FeatureToggleGuard>
);

const styles = StyleSheet.create({ list: { gap: 24, paddingVertical: 32 } });

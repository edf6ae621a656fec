/*
 * Builds the page of games: a header with title and picture, and under it the list. Everything
 * stands inside the guard for the gamehub feature, so GamehubItems is mounted, and the games are
 * asked for, only once the guard renders its children.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { VText } from '@/ui/kit/VText';
import { FeatureToggleGuard } from '../../FeatureToggleGuard';
import { HeaderSection } from '../../HeaderSection';
import { GamehubItems } from './GamehubItems';

/** Games and campaigns that are like games, each with the way to it. */
export const GamehubListView = () => (
  <FeatureToggleGuard feature="gamehub">
    <HeaderSection
      title={translate('cano_h1_gamehub')}
      description={translate('gamehub_description')}
      picture="/gamehub-banner-background.png"
    />
    <Container>
      <View style={styles.list}>
        <VText heading={2} type="h4">
          {translate('gamehub_list')}
        </VText>
        <GamehubItems />
      </View>
    </Container>
  </FeatureToggleGuard>
);

const styles = StyleSheet.create({ list: { gap: 16, paddingVertical: 32 } });

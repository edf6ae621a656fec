import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { classStyle } from '@/ui/base/classStyle';
import { Heading } from '@/ui/classic/Heading';
import { later } from '@/ui/shared/later';
import { AboutSubnav } from '../../about';
import { ChunkPressesContainer } from '../ChunkPressesContainer';
import { ListedExchangeView } from './ListedExchangeView';

const ForMedia = later(async () => (await import('./ForMediaContainer')).ForMediaContainer, null);

export const PressReleaseView = () => (
  <>
    <AboutSubnav currentActive="press" />
    <Container>
      <View style={styles.page}>
        <View style={classStyle('title-accent title-decorated text-center')}>
          <Heading tag="h1" align="center" noMarginBottom>
            {translate('canoTitleMedia')}
          </Heading>
        </View>
        <ChunkPressesContainer />
        <ListedExchangeView />
        <ForMedia />
      </View>
    </Container>
  </>
);

const styles = StyleSheet.create({ page: { gap: 40, paddingVertical: 32 } });

/*
 * Lays out the older press page: the links to its sister pages, the title, the articles, the
 * listing sites and the contact box. The parts fetch their own data, so their order here is only
 * the order on screen.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { classStyle } from '@/ui/base/classStyle';
import { later } from '@/ui/shared/later';
import { AboutSubnav } from '../../about';
import { ChunkPressesContainer } from '../ChunkPressesContainer';
import { ListedExchangeView } from './ListedExchangeView';

/**
 * The import runs inside the function, so the box's code is not needed to start the page. The
 * named export is picked out because that module has no default one.
 */
const ForMedia = later(async () => (await import('./ForMediaContainer')).ForMediaContainer, null);

export const PressReleaseView = () => (
  <>
    <AboutSubnav currentActive="press" />
    <Container>
      <View style={classStyle('title-accent title-decorated')}>
        <PageHead keepsTitles title={translate('canoTitleMedia')} />
      </View>
      <View style={styles.page}>
        <ChunkPressesContainer />
        <ListedExchangeView />
        <ForMedia />
      </View>
    </Container>
  </>
);

const styles = StyleSheet.create({ page: { gap: 40 } });

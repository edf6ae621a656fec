/*
 * Sets the words beside the banners, six of twelve columns each on a large screen, and puts the
 * banners under the words on a smaller one. The title depends on isNativeApp, while the note and
 * the banners from bannerList are shown everywhere.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { Section } from '@/ui/classic/Section';
import { LandingTitle } from '@/ui/kit/LandingTitle';
import { VText } from '@/ui/kit/VText';
import { Banners } from './Banners';
import { banners } from './bannerList';

/** What the page is for, beside what we advertise. */
export const Opening = () => (
  <Section>
    <Row alignItems="center" verticalSpacing="md">
      <Col xs={12} lg={6}>
        <View style={styles.words}>
          {/* The phone's header says it already. */}
          {!isNativeApp && <LandingTitle>{translate('artuvo_launchpad_title')}</LandingTitle>}
          <VText type="l2" color="text600">
            {translate('artuvo_launchpad_note')}
          </VText>
        </View>
      </Col>
      <Col xs={12} lg={6}>
        <Banners banners={banners} />
      </Col>
    </Row>
  </Section>
);

/**
 * A gap lies only between children, so on the phone, where the note stands alone, it adds no
 * space.
 */
const styles = StyleSheet.create({ words: { gap: 12 } });

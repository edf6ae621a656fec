/*
 * Shows four gains on a grey band, each a card with a picture, a title and a description. The item
 * function builds the data with its words already translated, and the section lays the cards out
 * in a grid.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Col } from '@/ui/classic/Col';
import { ImageSVG } from '@/ui/classic/ImageSVG';
import { Row } from '@/ui/classic/Row';
import { Section } from '@/ui/classic/Section';
import { Card } from '@/ui/kit/Card';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

interface Item {
  svgName: string;
  title: string;
  description: string;
}

/**
 * One name picks both texts: 'live' gives merchant_gain_live and merchant_gain_live_description. A
 * new name needs both keys in the translations.
 */
const item = (svgName: string, name: 'live' | 'product' | 'money' | 'invoice'): Item => ({
  svgName,
  title: translate(`merchant_gain_${name}`),
  description: translate(`merchant_gain_${name}_description`),
});

/** What a business gains, in two rows of two. */
export function BusinessExpansionSection() {
  // Built while rendering, so the words are looked up then and not once at import. Object.values
  // keeps the order written here, which is the order on screen. Each picture name must differ, as
  // it is also the React key.
  const items = {
    first: item('payments', 'live'),
    second: item('qrcode', 'product'),
    third: item('bank', 'money'),
    fourth: item('mail', 'invoice'),
  };
  // From md on a card takes 6 of 12 columns, which makes the two rows of two; on narrower screens
  // it takes all 12 and the cards stack.
  return (
    <View style={styles.band}>
      <Section>
        <Row verticalSpacing="md">
          {Object.values(items).map(one => (
            <Col key={one.svgName} xs={12} md={6}>
              <BusinessExpansionSectionItem {...one} />
            </Col>
          ))}
        </Row>
      </Section>
    </View>
  );
}

/**
 * Stands below its use without harm, as it is read only when the section renders, after the module
 * has loaded.
 */
const BusinessExpansionSectionItem = ({ svgName, title, description }: Item) => (
  <Card size="xl" style={styles.item}>
    <ImageSVG icon={svgName} width={80} height={80} />
    <View style={styles.words}>
      <VText heading={2} type="h5">
        {title}
      </VText>
      <VText color="text600">{description}</VText>
    </View>
  </Card>
);

const styles = StyleSheet.create({
  band: { backgroundColor: COLORS.gray50 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 16, flexGrow: 1 },
  words: { flex: 1, gap: 4 },
});

/*
 * Lays out the words about supported coins next to the picture of them, in columns of five and
 * seven twelfths in a large window and at full width otherwise. The picture needs its size as a
 * number, so it is worked out from the window's width.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { translate } from '@/i18n';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { Section } from '@/ui/classic/Section';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { SupportedCoins } from './SupportedCoins';

/** At each side of the page, and of a column. */
const EDGE = 16;

export function SupportedCoinsSection() {
  const isLarge = useLgScreen();
  // In a large window 1200 wide, page is capped at 1140 and the picture gets 1140 * 7 / 12 - 32 =
  // 633. In a small one, 390 gives 338, the cap, and 360 gives 328.
  const page = Math.min(useWindowDimensions().width - 2 * EDGE, 1140);
  const align = isLarge ? 'left' : 'center';
  return (
    <View style={styles.band}>
      <Section>
        <Row alignItems="center" verticalSpacing="lg">
          <Col xs={12} lg={5}>
            <View style={styles.words}>
              <VText heading={2} type="h3" align={align}>
                {translate('vantorix_pay_supports_coins_section_heading')}
              </VText>
              <VText type="l2" align={align}>
                {translate('vantorix_pay_supports_coins_section_subheading')}
              </VText>
            </View>
          </Col>
          <Col xs={12} lg={7}>
            <SupportedCoins size={isLarge ? Math.min(676, (page * 7) / 12 - 2 * EDGE) : Math.min(338, page)} />
          </Col>
        </Row>
      </Section>
    </View>
  );
}

const styles = StyleSheet.create({ band: { backgroundColor: COLORS.white }, words: { gap: 8 } });

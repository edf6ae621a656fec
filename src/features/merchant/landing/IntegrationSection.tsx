/*
 * Renders the part of the landing page that points to the developer docs: a row of entries, each a
 * picture and a text that open the same address. The entries are built anew on each render from
 * translated texts and paths under the docs address in settings. When that address is an empty
 * string, the section renders nothing.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { settings } from '@/platform/settings';
import { Col } from '@/ui/classic/Col';
import { ImageSVG } from '@/ui/classic/ImageSVG';
import { Row } from '@/ui/classic/Row';
import { Section } from '@/ui/classic/Section';
import { COLORS } from '@/ui/kit/config/colors';
import { ExternalLink } from '@/ui/shared/ExternalLink';

/**
 * The path is appended as it stands, so it goes without a leading slash: 'plugins/intro' ends in
 * /docs/payment-gateway/plugins/intro.
 */
const docs = (path: string) => `${settings.DEVELOPER_DOCS_URL}/docs/payment-gateway/${path}`;

/**
 * A function and not a constant, so that translate runs while the section renders instead of when
 * the module loads. svgName is also the React key, so two entries must not share one.
 */
const items = () => [
  { svgName: 'markdown-code', link: docs('libraries'), description: translate('merchant_integration_api') },
  { svgName: 'shopping-cart', link: docs('plugins/intro'), description: translate('merchant_integration_plugin') },
];

/** Ways to take payments on one's own website, where there is somebody who explains them. */
export const IntegrationSection = () =>
  settings.DEVELOPER_DOCS_URL === '' ? null : (
    <View style={styles.band}>
      <Section head={translate('integration')} desc={translate('integration_description')}>
        <View style={styles.items}>
          <Row verticalSpacing="lg" justifyContent="center">
            {items().map(({ svgName, link, description }) => (
              <Col key={svgName} xs={12} lg={4}>
                <View style={styles.item}>
                  <View>
                    <ExternalLink href={link}>
                      <ImageSVG icon={svgName} width={150} height={150} />
                    </ExternalLink>
                  </View>
                  <View>
                    <ExternalLink href={link}>{description}</ExternalLink>
                  </View>
                </View>
              </Col>
            ))}
          </Row>
        </View>
      </Section>
    </View>
  );

const styles = StyleSheet.create({
  band: { backgroundColor: COLORS.gray50 },
  items: { width: '100%' },
  item: { alignItems: 'center', gap: 12 },
});

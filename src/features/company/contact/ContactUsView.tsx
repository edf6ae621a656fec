import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import NotFoundPage from '@/navigation/pages/NotFoundPage';
import { Container } from '@/ui/base/Container';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { Col, PlainText, Row, VImage } from '@/ui/classic';
import { Box } from '@/ui/kit/Box';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import { useStructuredData } from '../useStructuredData';
import { ContactLines } from './ContactLines';

export function ContactUsView() {
  useStructuredData('ContactPage', translate('contact_us'));
  const contact = useServerEnv('country_contact');
  if (!contact) return <NotFoundPage />;
  return (
    <Container testID="contact-us-container">
      <Space size="6x" />
      <Row>
        <Col lg={10} offsetLg={1}>
          <Box padding="6x" backgroundColor="white">
            <VText heading={PAGE_HEADING} type="h2" align="center">
              {translate('contact_us')}
            </VText>
            <Space size="6x" />
            <Row alignItems="center">
              <Col xs={4} lg={3}>
                <VImage src="/about/bitcoin-about.png" lazyload={false} />
              </Col>
              <Col xs={8} lg={9} className="col-md-9 col-8">
                <PlainText size={16}>{translate('love_to_hear_from_you')}</PlainText>
                <Space size="3x" />
                <ContactLines {...contact} />
              </Col>
            </Row>
          </Box>
        </Col>
      </Row>
    </Container>
  );
}

import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { Col, H2, PlainText, Row, VerticalLayout, VImage } from '@/ui/classic';
import { Space } from '@/ui/kit/Space';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { useStructuredData } from '../useStructuredData';
import { mailboxes } from './mailboxes';

export function AboutView() {
  useStructuredData('AboutPage', translate('cano_title_root_about'));
  const coin = useServerEnv('coin_currency_name', 'Bitcoin');
  return (
    <Container testID="about-container">
      <Space size="4x" />
      <VerticalLayout itemSpacing="md" alignItems="center">
        <H2>{translate('canoTitle')}</H2>
        <Row justifyContent="center">
          <Col xs={4} lg={3}>
            <VImage src="/about/bitcoin-about.png" />
          </Col>
        </Row>
        <PlainText size={16} align="center">
          {translate('vantorixDetail', { coin })}
        </PlainText>
        <PlainText size={16} align="center">
          {translate('vantorixGrowth')}
        </PlainText>
        <PlainText size={16}>{translate('about_contact')}</PlainText>
        {mailboxes().map(({ email, link, description }, index) => (
          <PlainText key={`support${index}`} size={16} align="center">
            {'•  '}
            <ExternalLink href={link}>{email}</ExternalLink>
            {': '}
            {description}
          </PlainText>
        ))}
      </VerticalLayout>
    </Container>
  );
}

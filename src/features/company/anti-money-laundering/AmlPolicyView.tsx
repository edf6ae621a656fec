import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { Col, Row } from '@/ui/classic';
import { Space } from '@/ui/kit/Space';
import { useScreenTitle } from '../useScreenTitle';
import { useStructuredData } from '../useStructuredData';

/** The same text as among the policies, on a page that can be sent to a bank or an authority. */
export function AmlPolicyView() {
  useScreenTitle(translate('aml_title_short'));
  useStructuredData('WebPage', translate('Anti-Money Laundering (AML) Policy'));
  return (
    <Container>
      <Space size="4x" />
      <Row>
        <Col lg={8}>{translate('aml')}</Col>
      </Row>
    </Container>
  );
}

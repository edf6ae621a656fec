import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { Col, Row } from '@/ui/components';
import { Space } from '@/ui/kit/Space';

/** The same text as among the policies, on a page that can be sent to a bank or an authority. */
export const AmlPolicyView = () => (
  <Container>
    <Space size="4x" />
    <Row>
      <Col lg={8}>{translate('aml')}</Col>
    </Row>
  </Container>
);

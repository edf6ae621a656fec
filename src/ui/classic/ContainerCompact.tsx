import type { ReactNode } from 'react';
import { Container } from '../base/Container';
import { Col } from './Col';
import { Row } from './Row';

export interface ContainerCompactProps {
  testID?: string;
  children?: ReactNode;
}

/** A container for forms and details: half as wide as the page on large screens. */
export const ContainerCompact = ({ testID, children }: ContainerCompactProps) => (
  <Container testID={testID}>
    <Row noGutter>
      <Col xs={12} lg={6} offsetLg={3}>
        {children}
      </Col>
    </Row>
  </Container>
);

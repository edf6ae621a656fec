import type { ReactNode } from 'react';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';

/** Two things side by side, or one above the other where there is little room. */
export const Pair = ({ first, second }: { first: ReactNode; second: ReactNode }) => (
  <Row verticalSpacing="lg">
    <Col xs={12} lg={6}>
      {first}
    </Col>
    <Col xs={12} lg={6}>
      {second}
    </Col>
  </Row>
);

import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Container } from '@/ui/base/Container';
import { Col } from '@/ui/components/Col';
import { Row } from '@/ui/components/Row';

interface Props {
  testID?: string;
  /** Above everything, on wide screens only. */
  header?: ReactNode;
  banner: ReactNode;
  /** What it has brought so far; nothing for strangers. */
  results?: ReactNode;
  children: ReactNode;
}

/** The link and the results beside each other where there is room, the rest below them. */
export const ProgrammeLayout = ({ testID, header, banner, results, children }: Props) => (
  <Container>
    <View style={{ paddingVertical: 16 }}>
      {header}
      <Row verticalSpacing="sm">
        <Col xs={12} lg={results ? 7 : 12} testID="referral-program-banner">
          {banner}
        </Col>
        {results && (
          <Col xs={12} lg={5}>
            {results}
          </Col>
        )}
      </Row>
      <View testID={testID}>{children}</View>
    </View>
  </Container>
);

import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Container } from '@/ui/base/Container';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { HowToJoin } from './HowToJoin';

interface Props {
  testID: string;
  /** Above everything, on wide screens only. */
  header?: ReactNode;
  banner: ReactNode;
  /** What it has brought so far; nothing for strangers. */
  results?: ReactNode;
}

/** First what can be done, then what it has brought and how it works. */
export const ProgrammeLayout = ({ testID, header, banner, results }: Props) => (
  <Container>
    <View style={{ paddingVertical: 16 }}>
      {header}
      <View testID="referral-program-banner">{banner}</View>
      <View testID={testID}>
        <Row>
          {results && (
            <Col xs={12} lg={5}>
              {results}
            </Col>
          )}
          <Col xs={12} lg={results ? 7 : 12}>
            <HowToJoin />
          </Col>
        </Row>
      </View>
    </View>
  </Container>
);

import type { ReactNode } from 'react';
import { View } from 'react-native';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { HowToJoin } from './HowToJoin';

interface Props {
  testID: string;
  /** Whether it is opened from a page that leads back. */
  hasBack?: boolean;
  banner: ReactNode;
  /** What it has brought so far; nothing for strangers. */
  results?: ReactNode;
}

/** First what can be done, then what it has brought and how it works. */
export const ProgrammeLayout = ({ testID, hasBack, banner, results }: Props) => (
  <Container>
    <PageHead title={translate('main_title_referral_program')} back={hasBack ? 'previous' : undefined} />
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
  </Container>
);

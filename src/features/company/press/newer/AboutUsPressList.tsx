import { isWeb } from '@/platform/target';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { VImage } from '@/ui/classic/VImage';
import { Box } from '@/ui/kit/Box';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { evenDateOf } from '../dateOf';
import type { PressRecord } from '../records';

/** One card for each article, three in a row where there is room. */
export const AboutUsPressList = ({ presses = [] }: { presses?: PressRecord[] }) => (
  <Row verticalSpacing={useLgScreen() ? 'xxl' : 'lg'}>
    {presses.map(({ id, link, title, published_date, attachment, attachment_full_url }) => (
      <Col key={id} lg={4}>
        <Box testID="press-card" padding="6x" backgroundColor="white" fullHeight={isWeb}>
          <ExternalLink href={link} variant="none" block>
            {attachment ? (
              <>
                <VImage
                  src={attachment_full_url}
                  height={32}
                  fixedHeight
                  resizeMode="contain"
                  alt={title}
                  width="auto"
                />
                <Space size="6x" />
              </>
            ) : null}
            <VText type="l2" color="text900" bold>
              {title}
            </VText>
            <Space size="6x" />
            <VText type="l2" color="text600">
              {evenDateOf(published_date)}
            </VText>
          </ExternalLink>
        </Box>
      </Col>
    ))}
  </Row>
);

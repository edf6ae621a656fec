import { translate } from '@/i18n';
import type { TextKey } from '@/i18n/words';
import { Col } from '@/ui/classic/Col';
import { Icon } from '@/ui/classic/Icon';
import { Row } from '@/ui/classic/Row';
import { VButton } from '@/ui/classic/VButton';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { Panel } from './Panel';
import { SupportPanel } from './SupportPanel';
import { Titled } from './Titled';

/** The way to the guide for investors, and to people who help. */
export const Guide = ({ title }: { title: TextKey }) => (
  <Titled title={translate(title)}>
    <Row verticalSpacing="md">
      <Col xs={12} md={6}>
        <Panel testID="artuvo-guide">
          <VText type="h6">{translate('artuvo_dont_know_how_to_invest')}</VText>
          <VText>{translate('artuvo_guide')}</VText>
          <RootLink to={{ type: 'root.artuvo.liveSupports' }} target="_blank" variant="none">
            <VButton variant="secondary" icon={<Icon icon="artuvo-guide" size={18} />}>
              {translate('artuvo_read_instructions')}
            </VButton>
          </RootLink>
        </Panel>
      </Col>
      <Col xs={12} md={6}>
        <SupportPanel />
      </Col>
    </Row>
  </Titled>
);

/*
 * Shows a heading, a description and a row of three reasons, with the texts coming from the
 * translations.
 */
import { translate } from '@/i18n';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VText } from '@/ui/kit/VText';

/**
 * Each word is the end of two translation keys: `one` gives `fendara_sub_hero_title_one` and
 * `fendara_sub_hero_description_one`. A further entry needs both texts. `as const` keeps the words
 * literal for the type checker.
 */
const reasons = ['one', 'two', 'three'] as const;

/** Why these lessons are worth the time. */
export const FendaraSubHero = () => (
  <VerticalLayout itemSpacing="lg">
    <VText heading={2} type="h3">
      {translate('fendara_sub_hero_head')}
    </VText>
    <VText type="l2" color="text600">
      {translate('fendara_sub_hero_description')}
    </VText>
    <Row verticalSpacing="lg">
      {reasons.map(reason => (
        <Col key={reason} lg={4}>
          <VText heading={3} type="h6">
            {translate(`fendara_sub_hero_title_${reason}`)}
          </VText>
          <VText type="l2" color="text600">
            {translate(`fendara_sub_hero_description_${reason}`)}
          </VText>
        </Col>
      ))}
    </Row>
  </VerticalLayout>
);

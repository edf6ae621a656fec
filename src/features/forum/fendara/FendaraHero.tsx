/*
 * Opens the landing page with a headline, a link to an introductory post and a picture. The
 * server's locale picks the post, and `getPostDetailsToParams` turns its id and canonical into the
 * link's route. On large screens text and picture share the row 4 to 8, and the picture is twice
 * as tall as on small ones.
 */
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { Section } from '@/ui/classic/Section';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VImage } from '@/ui/classic/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { getPostDetailsToParams } from '../posts';
import { ButtonLook } from './ButtonLook';

/** The introduction is a post of its own in each language. */
const introductions = {
  vi: { id: 9971, canonical: 'Fendara-dau-tu-crypto-theo-phong-cach-vantorix' },
  others: { id: 12776, canonical: 'fendara-cryptocurrency-with-vantorix-style' },
};

export function FendaraHero() {
  // Any locale but `vi` gets the second entry: `en`, for instance, leads to post 12776.
  const introduction = useServerEnv('locale') === 'vi' ? introductions.vi : introductions.others;
  // `useLgScreen` is a hook called inside the markup, so no early return may be put before this
  // one.
  return (
    <Section size="lg" negative testID="fendara-landing-hero">
      <Row alignItems="center" verticalSpacing="xl">
        <Col lg={4}>
          <VerticalLayout itemSpacing="lg">
            <VText heading={PAGE_HEADING} size={40} bold color="white">
              {translate('fendara_hero_head')}
            </VText>
            <VText type="l2" color="white">
              {translate('fendara_hero_description')}
            </VText>
            <RootLink variant="none" to={getPostDetailsToParams(introduction)}>
              <ButtonLook>{translate('get_started')}</ButtonLook>
            </RootLink>
          </VerticalLayout>
        </Col>
        <Col lg={8}>
          <VImage
            src="/fendara-hero.png"
            height={useLgScreen() ? 280 : 140}
            resizeMode="contain"
            alt="fendara-landing-hero"
          />
        </Col>
      </Row>
    </Section>
  );
}

/*
 * Lays out the newer press page: title, a line for the media, the articles, and on wide screens
 * the contact box under a rule. The articles load themselves through their container, so the page
 * passes nothing down to them.
 */
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { useLgScreen } from '@/ui/kit/config/screens';
import { DashedLine } from '@/ui/kit/DashedLine';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import { marketingEmail } from '@/ui/markup/addresses';
import { ChunkPressesContainer } from '../ChunkPressesContainer';
import { ForMediaView } from '../ForMediaView';

/**
 * With a gap of 0 the dashes join up, so the line looks unbroken. Narrow screens get neither the
 * line nor the box.
 */
export function AboutUsPressView() {
  const isWide = useLgScreen();
  return (
    <Container testID="about-us-press">
      <PageHead isLong keepsTitles title={translate('vantorix_in_the_news')} />
      <VText type="l2" color="text700">
        {translate('for_all_media_inquiries_please_email_us')}
      </VText>
      <Space size="6x" />
      <ChunkPressesContainer />
      <Space size="6x" />
      {isWide && (
        <>
          <DashedLine color="gray100" thickness={1} gap={0} dash={4} />
          <Space size="6x" />
          <ForMediaView contactEmail={marketingEmail()} boxBgColor="white" />
        </>
      )}
    </Container>
  );
}

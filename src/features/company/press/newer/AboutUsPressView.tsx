import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { useLgScreen } from '@/ui/kit/config/screens';
import { DashedLine } from '@/ui/kit/DashedLine';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import { marketingEmail } from '@/ui/markup/addresses';
import { ChunkPressesContainer } from '../ChunkPressesContainer';
import { ForMediaView } from '../ForMediaView';

export function AboutUsPressView() {
  const isWide = useLgScreen();
  return (
    <Container testID="about-us-press">
      <Space size={isNativeApp ? '8x' : '10x'} />
      <VText heading={PAGE_HEADING} type="h3" color="text700" align="center">
        {translate('vantorix_in_the_news')}
      </VText>
      <Space size="3x" />
      <VText type="l2" color="text700" align="center">
        {translate('for_all_media_inquiries_please_email_us')}
      </VText>
      <Space size={isWide ? '20x' : '6x'} />
      <ChunkPressesContainer />
      <Space size={isWide ? '18x' : '6x'} />
      {isWide && (
        <>
          <DashedLine color="gray100" thickness={1} gap={0} dash={4} />
          <Space size="18x" />
          <ForMediaView contactEmail={marketingEmail()} boxBgColor="white" />
        </>
      )}
    </Container>
  );
}

/*
 * Draws one value as a box with a picture above a centred title and text. It holds no state; the
 * caller supplies translated words and the colour.
 */
import { VImage } from '@/ui/classic/VImage';
import { Box } from '@/ui/kit/Box';
import type { KitColor } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';

interface CoreValueItemProps {
  title: string;
  content: string;
  imgSrc: string;
  imgHeight?: number;
  bgColor?: KitColor;
}

/**
 * The hook is called within the props, which is sound only because it runs on every render; don't
 * put it behind a condition. A caller that omits imgHeight gets 100.
 */
export const CoreValueItem = ({ title, content, imgSrc, imgHeight = 100, bgColor }: CoreValueItemProps) => (
  <Box padding="6x" backgroundColor={bgColor} fullHeight={useLgScreen()}>
    <VImage src={imgSrc} height={imgHeight} resizeMode="contain" lazyload={false} />
    <Space size="6x" />
    <VText heading={3} type="h6" color="text900" align="center" bold transform="capitalize">
      {title}
    </VText>
    <Space size="4x" />
    <VText type="l2" color="text900" align="center">
      {content}
    </VText>
  </Box>
);

/*
 * Puts a heading and a paragraph into BesidePicture, which decides whether they stand beside the
 * picture or below it. Both components read useLgScreen, so text sizes and layout switch at the
 * same width.
 */
import { translate } from '@/i18n';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import { BesidePicture } from './BesidePicture';

/** What the exchange does that two strangers could not do alone. */
export function BetweenBothSides() {
  const isWide = useLgScreen();
  return (
    <BesidePicture src="/about/locked-coins.png">
      <VText heading={2} type={isWide ? 'h2' : 'h5'} color="white">
        {translate('about_us_between_title')}
      </VText>
      <Space size="4x" />
      <VText type={isWide ? 'l1' : 'l3'} color="lightPurple800">
        {translate('about_us_between_text')}
      </VText>
    </BesidePicture>
  );
}

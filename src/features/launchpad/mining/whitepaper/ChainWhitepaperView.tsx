/*
 * Shows the whitepaper's fragment as a page for reading, under a title that is written out here
 * instead of being translated.
 */
import { MultilingualFragment } from '@/features/company/fragments';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { Reading } from '@/ui/shared/Reading';

export const ChainWhitepaperView = () => (
  <Container>
    <PageHead title="KOVRA Whitepaper" back="previous" />
    <Reading>
      <MultilingualFragment identifier="kovra-whitepaper" />
    </Reading>
  </Container>
);

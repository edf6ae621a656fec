import { Container } from '@/ui/base/Container';
import { BannerNext } from '../banners';

/** The operator's pictures, at the page's width. */
export const HomeBanner = () => (
  <Container>
    <BannerNext />
  </Container>
);

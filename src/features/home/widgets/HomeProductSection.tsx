import { Container } from '@/ui/base/Container';
import { ProductWidgetContainer } from './ProductWidgetContainer';

/** The product of the hour, at the page's width. */
export const HomeProductSection = () => (
  <Container>
    <ProductWidgetContainer />
  </Container>
);

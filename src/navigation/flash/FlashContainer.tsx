import { Container } from '@/ui/base/Container';
import { FlashMessageView } from './FlashMessageView';

/** Keeps the notices as wide as the page below them. */
export const FlashContainer = () => (
  <Container>
    <FlashMessageView />
  </Container>
);

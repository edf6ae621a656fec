import { Container } from '@/ui/base/Container';
import { ArtuvoFeatureToggleGuard } from '../pieces/ArtuvoFeatureToggleGuard';
import { OpenProject } from './OpenProject';

export const ArtuvoProjectPage = () => (
  <ArtuvoFeatureToggleGuard>
    <Container>
      <OpenProject />
    </Container>
  </ArtuvoFeatureToggleGuard>
);

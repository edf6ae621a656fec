import { Section } from '@/ui/classic/Section';
import { ArtuvoFeatureToggleGuard } from '../pieces/ArtuvoFeatureToggleGuard';
import { OpenProject } from './OpenProject';

export const ArtuvoProjectPage = () => (
  <ArtuvoFeatureToggleGuard>
    <Section size="md">
      <OpenProject />
    </Section>
  </ArtuvoFeatureToggleGuard>
);

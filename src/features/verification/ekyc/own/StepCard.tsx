import type { ReactNode } from 'react';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';

interface Props {
  title: string;
  /** Why this is asked, and how long it takes. */
  description?: string;
  children?: ReactNode;
}

/** What a step is about. */
export const StepCard = ({ title, description, children }: Props) => (
  <Card style={{ gap: 16 }}>
    <VText type="h4" heading={2}>
      {title}
    </VText>
    {description && <VText color="text600">{description}</VText>}
    {children}
  </Card>
);

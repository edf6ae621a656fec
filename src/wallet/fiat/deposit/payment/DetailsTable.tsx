import { Card } from '@/ui/components/Card';
import { EmbeddedView, type EmbeddedViewProps } from './EmbeddedView';

interface DetailsTableProps extends EmbeddedViewProps {
  title: string;
  hideHeader?: boolean;
}

/** What a payment needs, in a card of its own or as a part of another. */
export const DetailsTable = ({ title, rows, hideHeader }: DetailsTableProps) =>
  hideHeader ? (
    <EmbeddedView rows={rows} />
  ) : (
    <Card variant="secondary" header={title} noBodyPadding>
      <EmbeddedView rows={rows} />
    </Card>
  );

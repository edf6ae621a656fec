import { usePageLink } from '@/core/location/pageLink';
import type { RouteAction } from '@/core/location/records';
import { VButton } from '@/ui/classic/VButton';

interface AlertButtonProps {
  to: RouteAction;
  variant: 'danger' | 'warning';
  onClick?(): void;
  children: string;
}

/** Leads to the page on which an alert can be settled. */
export const AlertButton = ({ to, variant, onClick, children }: AlertButtonProps) => (
  <VButton size="md" variant={variant} onClick={usePageLink(to, onClick).onPress}>
    {children}
  </VButton>
);

import type { RouteAction } from '@/core/location/records';
import { Button } from '@/ui/kit/Button';
import { usePageBeside } from './usePageBeside';

/** Leads to a page of ours that tells more, beside the campaign's. */
export const BesideButton = ({ to, title }: { to: RouteAction; title: string }) => (
  <Button type="light" title={title} onPress={usePageBeside(to)} />
);

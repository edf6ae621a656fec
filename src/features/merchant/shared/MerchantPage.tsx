import type { ReactNode } from 'react';
import type { RouteAction } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { PaymentGatewayContactSupport } from './PaymentGatewayContactSupport';

interface Props {
  title: string;
  /** The page from which this one is usually opened. */
  parent: RouteAction;
  testID: string;
  children: ReactNode;
}

/** A page about one thing: its name, the way back, and help at the foot. */
export const MerchantPage = ({ title, parent, testID, children }: Props) => (
  <ContainerCompact testID={testID}>
    <PageHead title={title} back={parent} />
    {children}
    <PaymentGatewayContactSupport />
  </ContainerCompact>
);

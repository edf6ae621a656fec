import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { MerchantBrandingHeader } from '../branding';
import { PaymentGatewayContactSupport } from '../shared';

interface Props extends Partial<ComponentProps<typeof MerchantBrandingHeader>> {
  title: string;
  testID: string;
  children: ReactNode;
}

/** A page on which somebody begins to pay: whose it is, what it is about, what there is to do, and help. */
export function EntryPage({ merchant, title, testID, children }: Props) {
  return (
    <View testID={testID}>
      {merchant && <MerchantBrandingHeader merchant={merchant} />}
      <ContainerCompact>
        <PageHead title={title} />
        {children}
        <PaymentGatewayContactSupport />
      </ContainerCompact>
    </View>
  );
}

import { type ComponentProps, type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { setTranslated } from '@/core/env';
import { isNativeApp } from '@/platform/target';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { MerchantBrandingHeader } from '../branding';
import { PaymentGatewayContactSupport } from '../shared';

interface Props extends Partial<ComponentProps<typeof MerchantBrandingHeader>> {
  title: string;
  testID: string;
  children: ReactNode;
}

/** A page on which somebody begins to pay: whose it is, what it is about, what there is to do, and help. */
export function EntryPage({ merchant, title, testID, children }: Props) {
  useEffect(() => void setTranslated(title), [title]);
  return (
    <View testID={testID}>
      {merchant && <MerchantBrandingHeader merchant={merchant} />}
      <ContainerCompact>
        <View style={styles.page}>
          {/* The phone's header says it already. */}
          {!isNativeApp && (
            <Card>
              <VText heading={1} bold size={24}>
                {title}
              </VText>
            </Card>
          )}
          {children}
          <PaymentGatewayContactSupport />
        </View>
      </ContainerCompact>
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: 12, paddingVertical: 16 } });

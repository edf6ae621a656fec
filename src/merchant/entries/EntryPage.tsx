import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { setTranslated } from '@/core/env';
import { PaymentGatewayContactSupport } from '@/merchant/shared';
import { isNativeApp } from '@/platform/target';
import { ContainerCompact } from '@/ui/atoms/ContainerCompact';
import { Box } from '@/ui/components/Box';
import { VText } from '@/ui/kit/VText';

interface Props {
  title: string;
  /** Stands above everything else: whose page it is. */
  head?: ReactNode;
  children: ReactNode;
}

/** A page on which somebody begins to pay: what it is about, what there is to do, and help. */
export function EntryPage({ title, head, children }: Props) {
  useEffect(() => void setTranslated(title), [title]);
  return (
    <ContainerCompact>
      <View style={styles.page}>
        {head}
        {/* The phone's header says it already. */}
        {!isNativeApp && (
          <Box size="lg">
            <VText heading={1} bold size={24}>
              {title}
            </VText>
          </Box>
        )}
        <Box size="lg">{children}</Box>
        <PaymentGatewayContactSupport />
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 16 } });

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PaymentGatewayContactSupport } from '@/merchant/shared';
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
export const EntryPage = ({ title, head, children }: Props) => (
  <ContainerCompact>
    <View style={styles.page}>
      {head}
      <Box size="lg">
        <VText heading={1} bold size={24}>
          {title}
        </VText>
      </Box>
      <Box size="lg">{children}</Box>
      <PaymentGatewayContactSupport />
    </View>
  </ContainerCompact>
);

const styles = StyleSheet.create({ page: { gap: 16, paddingVertical: 16 } });

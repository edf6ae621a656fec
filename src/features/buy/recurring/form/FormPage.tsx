import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { HeaderBackButton } from '@/ui/kit/HeaderBackButton';
import { VText } from '@/ui/kit/VText';

interface Props {
  title: string;
  /** The money that pays. */
  sourceCoin: string;
  goBack(): void;
  children: ReactNode;
}

/** What the pages that set up and change a schedule have in common. */
export const FormPage = ({ title, sourceCoin, goBack, children }: Props) => (
  <ContainerCompact testID="recurring-buy-form">
    <View style={styles.page}>
      <HeaderBackButton onPress={goBack} />
      {/* The phone's header says it already. */}
      {!isNativeApp && (
        <VText type="h2" heading={1}>
          {title}
        </VText>
      )}
      <VText color="text600">
        {translate('recurring_buy_payment_info', { sourceCoin: displayCurrency(sourceCoin) })}
      </VText>
      <Card style={styles.panel}>{children}</Card>
    </View>
  </ContainerCompact>
);

const styles = StyleSheet.create({ page: { gap: 8, paddingVertical: 16 }, panel: { marginTop: 8 } });

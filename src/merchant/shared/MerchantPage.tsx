import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/app-state';
import { setTranslated } from '@/core/env';
import { type RouteAction, selectPrevLocation } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { ContainerCompact } from '@/ui/atoms/ContainerCompact';
import { HeaderBackButton } from '@/ui/kit/HeaderBackButton';
import { VText } from '@/ui/kit/VText';
import { PaymentGatewayContactSupport } from './PaymentGatewayContactSupport';

interface Props {
  title: string;
  /** The page from which this one is usually opened. */
  parent: RouteAction;
  testID: string;
  children: ReactNode;
}

/** A page about one thing: its name, the way back, and help at the foot. */
export function MerchantPage({ title, parent, testID, children }: Props) {
  const stateGo = useStateGo();
  // One step back finds a list at the page on which it was left.
  const isFromParent = useSelector(selectPrevLocation)?.type === parent.type;
  useEffect(() => void setTranslated(title), [title]);
  return (
    <ContainerCompact testID={testID}>
      <View style={styles.page}>
        <HeaderBackButton onPress={isFromParent ? undefined : () => stateGo(parent)} />
        {/* The phone's header says it already. */}
        {!isNativeApp && (
          <VText heading={1} type="h3">
            {title}
          </VText>
        )}
        {children}
        <PaymentGatewayContactSupport />
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 12, paddingVertical: 16 } });

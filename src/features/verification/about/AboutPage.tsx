import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import type { FirstTextKey } from '@/i18n/words';
import { isNativeApp } from '@/platform/target';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { HeaderBackButton } from '@/ui/kit/HeaderBackButton';
import { VText } from '@/ui/kit/VText';

interface AboutPageProps {
  /** On phones it stands in the header. */
  title: FirstTextKey;
  testID: string;
  children: ReactNode;
}

/** Tells something about verification, also to people without an account. */
export function AboutPage({ title, testID, children }: AboutPageProps) {
  const stateGo = useStateGo();
  const isLoggedIn = useIsLoggedIn();
  return (
    <ContainerCompact testID={testID}>
      <View style={styles.page}>
        <HeaderBackButton onPress={() => stateGo({ type: isLoggedIn ? 'root.kyc' : 'root.landing' })} />
        {!isNativeApp && (
          <VText type="h3" heading={1}>
            {translate(title)}
          </VText>
        )}
        {children}
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 12, paddingVertical: 12 } });

import { createContext, type ReactNode, useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { useLocationType, useOwnWayBack } from '@/navigation';
import { useLocationData } from '@/navigation/location/hooks';
import { PageHead } from '@/navigation/location/PageHead';
import { isNativeApp } from '@/platform/target';
import { pageScroll } from '@/ui/base/pageScroll';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { PendingPayment } from './PendingPayment';
import { VERIFICATION_PAGES } from './verificationPage';

interface VerificationPageProps {
  title: string;
  /** Why this is asked, and how long it takes. */
  description?: ReactNode;
  /** To the step before. From the first one the way back leads out to one's levels. */
  onBack?(): void;
  /** The one thing to do next. */
  nextStep?: ReactNode;
  /** For whoever is stuck. */
  help?: ReactNode;
  testID?: string;
  children?: ReactNode;
}

/** What another page, in which somebody proves who they are, keeps in sight meanwhile. */
export const AboveVerification = createContext<ReactNode>(null);

/** One step of proving who one is: what it is for, then what it needs, and the way on always in the same place. */
export function VerificationPage({
  title,
  description,
  onBack,
  nextStep,
  help,
  testID,
  children,
}: VerificationPageProps) {
  const hasBar = useHasNextStepBar();
  const { title: header } = useLocationData();
  useOwnWayBack(onBack);
  // Each step begins at its top, wherever its reader was in the last one.
  useEffect(() => void pageScroll.goTo(0), [title]);
  // Inside another page that one has a way back, and on phones the header.
  const isPage = ['root.bankVerification', ...VERIFICATION_PAGES].includes(useLocationType());
  const back = onBack ?? (isPage ? { type: 'root.kyc' } : undefined);
  return (
    <PageWithNextStep nextStep={hasBar && nextStep}>
      <ContainerCompact testID={testID}>
        <View style={isNativeApp && styles.page}>
          {!isNativeApp && <PageHead title={title} back={back} />}
          {useContext(AboveVerification)}
          <PendingPayment />
          <Card style={styles.step}>
            {/* The phone's header names all steps alike, by the name of the first. */}
            {isNativeApp && title !== (header && translate(header)) && (
              <VText type="h4" heading={2}>
                {title}
              </VText>
            )}
            {typeof description === 'string' ? <VText color="text600">{description}</VText> : description}
            {children}
            {!hasBar && nextStep}
          </Card>
          {help && <View style={styles.help}>{help}</View>}
        </View>
      </ContainerCompact>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 12 }, step: { gap: 16 }, help: { paddingTop: 12 } });

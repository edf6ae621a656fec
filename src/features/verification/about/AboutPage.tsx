import type { ReactNode } from 'react';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import type { FirstTextKey } from '@/i18n/words';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';

interface AboutPageProps {
  /** On phones it stands in the header. */
  title: FirstTextKey;
  /** What a reader may want to do next. */
  nextStep?: ReactNode;
  testID: string;
  children: ReactNode;
}

/** Tells something about verification, also to people without an account. */
export function AboutPage({ title, nextStep, testID, children }: AboutPageProps) {
  const isLoggedIn = useIsLoggedIn();
  const hasBar = useHasNextStepBar();
  return (
    <PageWithNextStep nextStep={hasBar && nextStep}>
      <ContainerCompact testID={testID}>
        <PageHead title={translate(title)} back={{ type: isLoggedIn ? 'root.kyc' : 'root.landing' }} />
        {children}
        {!hasBar && nextStep}
      </ContainerCompact>
    </PageWithNextStep>
  );
}

import { type ComponentType, createElement } from 'react';
import { useCurrentUser } from '@/core/session';
import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import type { PageList } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { later } from '@/ui/shared/later';
import { EkycEntry } from './ekyc';
import { pages } from './pages';
import type { VerifyPurpose } from './records';
import { verificationPage } from './verificationPage';

interface IdentityCheckProps {
  verifyPurpose: VerifyPurpose;
  /** Told as soon as enough is proven to go on. */
  onVerified(): void;
}

/** A page inside another one, with all that it brings to the store and to the texts. */
const embedded = (load: NonNullable<PageList[keyof PageList]>) =>
  later<object>(async () => {
    const { default: Page, features = [], words = [] } = await load();
    await Promise.all([loadWords(...words), ...features.map(feature => getStore()?.addFeature(feature))]);
    return Page;
  });

const ways = Object.fromEntries(Object.entries(pages).map(([name, load]) => [name, embedded(load)]));

/** The way to prove who one is that the exchange has chosen for this user, as a part of another page. */
export function IdentityCheck({ verifyPurpose, onVerified }: IdentityCheckProps) {
  const user = useCurrentUser();
  // A camera needs the whole screen.
  const opensCamera = isNativeApp && user?.using_vantorix_ekyc;
  const Way: ComponentType<object> | undefined = opensCamera ? EkycEntry : ways[verificationPage(user)];
  return (
    Way &&
    createElement(Way, {
      verifyPurpose,
      redirectAfterSubmit: false,
      // Each way has a name of its own for it.
      onBasicDocVerified: onVerified,
      onDocVerified: onVerified,
      onAccountVerified: onVerified,
    } as object)
  );
}

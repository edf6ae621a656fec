/*
 * Shows a button that gives way to the Passbase page once pressed, and turns that page's messages
 * into two callbacks. ProviderPage has already dropped messages from other sites and those without
 * an event name.
 */
import { useState } from 'react';
import { getCurrentLocale, translate } from '@/i18n';
import { settings } from '@/platform/settings';
import { Button } from '@/ui/kit/Button';
import { ProviderPage } from './ProviderPage';

export interface PassbaseEvents {
  /** Passbase has the documents, under this key. */
  onSubmitted(identityAccessKey: string): void;
  onError(errorCode: string, context?: { step?: string }): void;
}

interface PassbaseButtonProps extends PassbaseEvents {
  apiKey: string;
  prefillAttributes: { country?: string; email?: string };
}

/** Opens the check at Passbase, in its own place. */
export function PassbaseButton({ apiKey, prefillAttributes, onSubmitted, onError }: PassbaseButtonProps) {
  // Nothing here sets this back, so the page stays until the component is unmounted; whoever shows
  // it has to take it away after an event.
  const [isOpen, setOpen] = useState(false);
  if (!isOpen) return <Button fullWidth title={translate('verify_now_button')} onPress={() => setOpen(true)} />;
  // Events other than "submitted" and "error" are ignored. An error without a code is passed on
  // with an empty one.
  const hear = (event: string, payload: unknown) => {
    if (event === 'submitted') onSubmitted(String(payload));
    if (event !== 'error') return;
    const { errorCode = '', context } = payload as { errorCode?: string; context?: { step?: string } };
    onError(errorCode, context);
  };
  return (
    <ProviderPage
      url={settings.PASSBASE_URL}
      facts={{ apiKey, prefillAttributes, lang: getCurrentLocale() }}
      title="Passbase"
      onEvent={hear}
    />
  );
}

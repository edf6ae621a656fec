import { useState } from 'react';
import { translate } from '@/i18n';
import { WebPage } from '@/platform/WebPage';
import type { WebPageProps } from '@/platform/webPageRecord';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';

/** The page of whoever checks documents or faces for the exchange. A phone shows nothing of one that did not arrive. */
export function OutsidePage(page: Omit<WebPageProps, 'onFail'>) {
  const [hasFailed, setFailed] = useState(false);
  return hasFailed ? (
    <LoadFailed message={translate('fetching_data_error')} onReload={() => setFailed(false)} />
  ) : (
    <WebPage {...page} purpose="identityCheck" onFail={() => setFailed(true)} />
  );
}

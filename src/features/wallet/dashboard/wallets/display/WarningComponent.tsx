import { useEffect } from 'react';
import { translate } from '@/i18n';
import { browserPage } from '@/platform/browserPage';
import { isWeb } from '@/platform/target';
import { Alert, NotScrollTopAnchor, PlainText } from '@/ui/classic';

interface Props {
  /** What went wrong; without it nothing is drawn. */
  error?: string | null;
  onReload?: () => void;
  /** Where the website goes instead: what was asked for does not exist. */
  notFoundRedirectUrl?: string;
}

/** A strip that says what could not be loaded, with the way to try again. */
export function WarningComponent({ error, onReload, notFoundRedirectUrl }: Props) {
  const leadsTo = error && isWeb ? notFoundRedirectUrl : undefined;
  useEffect(() => {
    if (leadsTo) browserPage.load(leadsTo);
  }, [leadsTo]);
  if (!error) return null;
  return (
    <Alert variant="danger">
      <PlainText size={16}>
        {error}
        {onReload && ' '}
        {onReload && <NotScrollTopAnchor onClick={onReload}>{translate('reload')}</NotScrollTopAnchor>}
      </PlainText>
    </Alert>
  );
}

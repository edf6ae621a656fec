import { usePageLink } from '@/core/location/pageLink';
import type { PageModule } from '@/core/location/records';
import { translate } from '@/i18n';
import { useNotIndexed } from '@/platform/useNotIndexed';
import { PageMessage } from './PageMessage';

const home = { type: 'root.landing', payload: { mode: 'home' } };

/** An address that no page has. Pages that have nothing to show draw it in their own place. */
export default function NotFoundPage() {
  const { onPress } = usePageLink(home);
  useNotIndexed();
  return (
    <PageMessage
      icon="search"
      title={translate('page_not_found')}
      text={translate('page_not_found_2')}
      button={{ title: translate('go_to_vantorix'), onPress }}
    />
  );
}

export const words: PageModule['words'] = [];

import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { aboveThePage } from '../flash/aboveThePage';
import { useLocationData } from '../location/hooks';
import { PageHead } from '../location/PageHead';

/** The heading of pages that bring none of their own. */
function PageTitle() {
  const { title, noTitle, isCompact } = useLocationData();
  const user = useCurrentUser();
  if (!title || (typeof noTitle === 'function' ? noTitle(user) : noTitle)) return null;
  const Place = isCompact ? ContainerCompact : Container;
  return (
    <Place>
      <PageHead title={translate(title)} />
    </Place>
  );
}

// The first screens need none, and don't wait for its code.
aboveThePage.title = <PageTitle />;

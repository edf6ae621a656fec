/*
 * Draws the search icon as a link, or nothing where `isBuilt` denies that the page exists.
 */
import { Pressable } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { touchTarget } from '@/ui/base/touchTarget';
import { Icon } from '@/ui/kit/Icon';
import { isBuilt } from '../../router/pages';

const search = { type: 'root.globalSearch' };

/** To the page that finds coins and posts. */
export function SearchLink() {
  // Stands before the early return, because hooks have to run in the same order on every render.
  const link = usePageLink(search);
  if (!isBuilt(search.type)) return null;
  return (
    <Pressable {...link} accessibilityLabel={translate('search')} style={touchTarget(20)}>
      <Icon name="search" size={20} color="white" />
    </Pressable>
  );
}

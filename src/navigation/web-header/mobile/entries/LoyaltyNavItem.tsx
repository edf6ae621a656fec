/*
 * Draws a row that leaves the app's own routes and opens an outside address, with the user's level
 * beside it once that is known.
 */
import { useSelector } from 'react-redux';
import { selectLoyaltyData } from '@/core/session';
import { TRANSLATIONS, translate } from '@/i18n';
import { openURL } from '@/platform/openURL';
import { settings } from '@/platform/settings';
import { VText } from '@/ui/kit/VText';
import { NavItem } from '../NavItem';
import type { EntryProps } from './record';

const { VANTORIX_LOYALTY_URL } = settings;

/** The programme has a site of its own; this build may have none. */
export function LoyaltyNavItem({ onClick }: EntryProps) {
  // Read before the early return, because React needs the same hooks in the same order at each
  // draw.
  const level = useSelector(selectLoyaltyData)?.level;
  if (!VANTORIX_LOYALTY_URL) return null;
  // The menu is told first, then the address opens; nothing waits for openURL to finish.
  const open = () => {
    onClick();
    void openURL(VANTORIX_LOYALTY_URL);
  };
  return (
    <NavItem
      role="link"
      icon="loyalty"
      text={translate('menu_loyalty')}
      extra={
        level && (
          <VText type="l3" color="primaryA" bold>
            {translate(`loyalty_${level}` as string, {}, TRANSLATIONS, true)}
          </VText>
        )
      }
      onClick={open}
    />
  );
}

/*
 * Builds stack options with a help button that opens a link from the server's settings; without a
 * link the options are empty and no button is added.
 */
import { useServerEnv } from '@/core/env';
import { openURL } from '@/platform/openURL';
import { Icon } from '@/ui/classic/Icon';
import { Button } from '@/ui/kit/Button';

/** A way to the questions and answers about invitations, where there are some. */
export function useReferralHelp() {
  const links = useServerEnv('referral_faq_urls_by_country', {}) as Record<string, string>;
  const country = useServerEnv('current_country', '');
  // A `default` link wins; the country's own is used only when that one is absent or empty.
  const link = links.default || links[country];
  if (!link) return {};
  return {
    headerRight: () => (
      <Button
        type="text"
        left={<Icon icon="help" size={24} color="white" testID="icon-referral-faq" />}
        onPress={() => void openURL(link)}
      />
    ),
  };
}

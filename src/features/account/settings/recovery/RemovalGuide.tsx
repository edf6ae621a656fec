/*
 * Tells the user what to photograph for the chosen action and draws an example of it. One fact
 * about the user, whether any of four check flags is set, picks both the wording and whether the
 * illustration includes an ID, so the two agree.
 */
import { useCurrentUser } from '@/core/session';
import { ManHoldPaperIllustration } from '@/features/verification/handwritten-paper';
import { translate } from '@/i18n';
import type { RemovalAction } from './records';

/**
 * Each action needs both wordings, as the lookup below has no fallback.
 */
const texts = {
  'disable_authenticator!': {
    withId: 'settings_lost_authenticator_disable_authenticator_message_title',
    alone: 'settings_lost_authenticator_disable_authenticator_message_title_skip_hold_id',
  },
  'disable_touch_id!': {
    withId: 'settings_lost_touch_id_disable_touch_id_message',
    alone: 'settings_lost_touch_id_disable_touch_id_message_skip_hold_id',
  },
} as const;

/** What the picture has to show. Whose face was checked against their ID need not hold it again. */
export function RemovalGuide({ action, handWrittenContent }: { action: RemovalAction; handWrittenContent: string }) {
  const user = useCurrentUser();
  // One flag is enough. While no user is known the chain gives undefined, so the stricter wording
  // with the ID is shown.
  const isFaceKnown =
    user?.using_vantorix_ekyc || user?.using_passbase_ekyc || user?.using_sumsub_ekyc || user?.using_liveness_detection;
  return (
    <>
      {translate(texts[action][isFaceKnown ? 'alone' : 'withId'], { handWrittenContent })}
      {action === 'disable_authenticator!' &&
        translate('settings_lost_authenticator_disable_authenticator_message_content')}
      <ManHoldPaperIllustration handWrittenContent={handWrittenContent} isNeedId={!isFaceKnown} />
    </>
  );
}

import type { ComponentType } from 'react';
import { useCurrentUser } from '@/core/session';
import { isRefusedForGood } from '../../isRefusedForGood';
import { RejectionPage } from './RejectionPage';
import { useUserDocument } from './useUserDocument';

/**
 * Shows a page of documents only to those from whom some are still taken. It loads what is known of them, and keeps it
 * up to date for the page.
 */
export const withBannedWarningPage = <Props extends object>(Page: ComponentType<Props>) =>
  function WithBannedWarning(props: Props) {
    const { userDocument } = useUserDocument();
    const isRefused = isRefusedForGood(useCurrentUser());
    return isRefused || userDocument?.will_be_banned_soon ? <RejectionPage /> : <Page {...props} />;
  };

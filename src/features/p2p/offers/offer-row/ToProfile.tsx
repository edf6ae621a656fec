import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RootLink } from '@/ui/shared/RootLink';
import type { OfferRecord } from '../records';

export interface UsernameBadgeProps {
  offer: Partial<OfferRecord>;
  /** Nothing in a preview leads away. */
  preview?: boolean;
  /** The older badge marks verified traders on demand; the newest one says on demand who is online. */
  needShowKycIcon?: boolean;
}

/** From this level on a trader has shown who they are. */
const VERIFIED_LEVEL = 2;
export const isVerified = ({ user_level = 0 }: Partial<OfferRecord>) => user_level >= VERIFIED_LEVEL;

export const statusOf = ({ online_or_auto }: Partial<OfferRecord>) => (online_or_auto ? 'online' : 'offline');

/** Leads from a trader's name to their page. The press is the link's own: the row around it stays closed. */
export const ToProfile = ({ offer, preview, children }: UsernameBadgeProps & { children: ReactNode }) =>
  preview ? (
    children
  ) : (
    <View style={styles.link}>
      <RootLink block isTarget variant="base" to={{ type: 'root.profile', payload: { username: offer.username } }}>
        {children}
      </RootLink>
    </View>
  );

const styles = StyleSheet.create({ link: { flexShrink: 1, maxWidth: '100%' } });

/*
 * Sets the owner's badge and reviews beside a link to their profile. The link is drawn only where
 * `isBuilt` confirms the profile route, so that it can't lead nowhere.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { RootLink } from '@/ui/shared/RootLink';
import { UsernameBadgeV2Point1 } from '../../offer-row';
import { Reviews } from '../../offer-row/Reviews';
import type { OfferRecord } from '../../records';

/** Who one would trade with, and what others say of them. */
export const Trader = ({ offer }: { offer: OfferRecord }) => (
  <View style={styles.row}>
    <View style={styles.who}>
      <UsernameBadgeV2Point1 offer={offer} needShowKycIcon />
      <Reviews offer={offer} />
    </View>
    {isBuilt('root.profile') && (
      <RootLink to={{ type: 'root.profile', payload: { username: offer.username } }}>
        {translate('offer_see_profile')}
      </RootLink>
    )}
  </View>
);

/**
 * `flexShrink` lets a long name give way, which keeps room for the link at the other end of the
 * row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  who: { flexShrink: 1, gap: 4 },
});

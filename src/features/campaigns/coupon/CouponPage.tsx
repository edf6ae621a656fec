/*
 * Lays out the coupon page: the campaign's picture with the panel on top, then its rules.
 * `withLoading` wraps it and takes the loading state, the error and the load callback from the
 * container.
 */
import { StyleSheet, View } from 'react-native';
import { type LoadedList, withLoading } from '@/navigation';
import NotFoundPage from '@/navigation/pages/NotFoundPage';
import { LinearGradientView } from '@/ui/classic/LinearGradientView';
import { COLORS } from '@/ui/kit/config/colors';
import { VImageBackground } from '@/ui/shared/VImageBackground';
import { CouponPanel } from './CouponPanel';
import { CouponRules } from './CouponRules';
import type { CouponCampaign } from './records';

interface Props extends LoadedList {
  /**
   * Null while nothing is loaded for the current address, as well as when no such campaign exists.
   */
  campaign: CouponCampaign | null;
  isMissing: boolean;
}

export const CouponPageWithLoading = withLoading({ displayWhileLoading: false })(({ campaign, isMissing }: Props) => {
  // Has to come before the null check: a missing campaign is null too, and would otherwise leave
  // the page blank instead of showing "not found".
  if (isMissing) return <NotFoundPage />;
  if (!campaign) return null;
  return (
    <>
      <VImageBackground source={campaign.image_url}>
        <View style={styles.picture}>
          <LinearGradientView colors={[COLORS.white, COLORS.violet40]} angle={180} style={styles.panel}>
            <CouponPanel campaign={campaign} />
          </LinearGradientView>
        </View>
      </VImageBackground>
      <CouponRules campaign={campaign} />
    </>
  );
});

const styles = StyleSheet.create({
  picture: {
    minHeight: 400,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 32,
    paddingHorizontal: 16,
  },
  panel: { width: '100%', maxWidth: 400, padding: 24, borderRadius: 16 },
});

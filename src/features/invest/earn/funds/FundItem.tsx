import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsLoggedIn } from '@/core/session';
import { COLORS } from '@/ui/kit/config/colors';
import type { EarnFund } from '../records';
import { FundItemBasicInfo } from './FundItemBasicInfo';
import { FundItemDetails } from './FundItemDetails';

/** One fund. What it costs is read before anything can be put into it. */
export function FundItem({ fund }: { fund: EarnFund }) {
  const [detailsDisplayed, setDetailsDisplayed] = useState(false);
  const isLoggedIn = useIsLoggedIn();
  return (
    <View testID={`earn-fund-${fund.id}`} style={styles.panel}>
      <FundItemBasicInfo
        {...{ fund, detailsDisplayed, isLoggedIn }}
        toggleDetails={() => setDetailsDisplayed(!detailsDisplayed)}
      />
      {detailsDisplayed && (
        <View style={styles.details}>
          <FundItemDetails fund={fund} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { borderWidth: 1, borderColor: COLORS.gray200, borderRadius: 4, backgroundColor: COLORS.white },
  details: { gap: 16, marginHorizontal: 16, paddingVertical: 16, borderTopWidth: 1, borderColor: COLORS.gray200 },
});

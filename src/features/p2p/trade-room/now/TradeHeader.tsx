/*
 * Draws a row of title, optional second line and round icon. TradeHeaderContainer fills it from a
 * trade: one model function gives title and icon, the other the subtitle, and as their keys don't
 * overlap, the order of the two spreads doesn't matter.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isMobileApp } from '@/platform/target';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Icon } from '@/ui/classic/Icon';
import { COLORS } from '@/ui/kit/config/colors';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import { getTradeHeaderContent, getTradeHeaderSubTitle } from '../model';
import type { TradeWithRole } from '../records';

interface TradeHeaderViewProps {
  title: ReactNode;
  subTitle?: ReactNode;
  iconProps: ComponentProps<typeof Icon>;
}

/** In the phone apps it goes on where the dark header ends. */
const textColor = isMobileApp ? 'white' : 'text800';

/**
 * A cancelled trade has '' as its subtitle. The ternary turns that into null; with && the bare ''
 * would land in a View, where React Native wants text inside a text component. The icon's shape,
 * ratio and size come after the spread, so iconProps can't override them.
 */
export const TradeHeaderView = withComponentMemo(
  ({ title, subTitle, iconProps }: TradeHeaderViewProps) => (
    <View style={styles.row}>
      <View style={styles.words}>
        <VText testID="trade-header-title" bold type="h6" color={textColor}>
          {title}
        </VText>
        {subTitle ? (
          <>
            <Space size="2x" />
            <VText testID="trade-header-sub-title" type="l3" color={textColor}>
              {subTitle}
            </VText>
          </>
        ) : null}
      </View>
      <Space size="4x" horizontal />
      <Icon {...iconProps} bgShape="circle" cover ratio={0.75} size={40} />
    </View>
  ),
  'TradeHeaderView',
);

/** What became of a trade. */
export const TradeHeaderContainer = ({ tradeWithRole }: { tradeWithRole: TradeWithRole }) => (
  <TradeHeaderView {...getTradeHeaderContent(tradeWithRole)} {...getTradeHeaderSubTitle(tradeWithRole)} />
);
TradeHeaderContainer.displayName = 'TradeHeaderContainer';

/**
 * The row's background and textColor both follow isMobileApp, white on violet or text800 on white:
 * change one and the other has to follow.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    backgroundColor: isMobileApp ? COLORS.violet1000 : COLORS.white,
  },
  words: { flex: 1 },
});

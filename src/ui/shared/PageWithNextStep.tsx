import { type ReactNode, useContext } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { usePageBottom } from '@/platform/edges';
import { isNativeApp } from '@/platform/target';
import { RefreshContext } from '../base/RefreshContext';
import { COLORS } from '../kit/config/colors';
import { useLgScreen, useTallScreen } from '../kit/config/screens';
import { ViewWithFooterAbsolute } from '../kit/ViewWithFooterAbsolute';

export interface PageWithNextStepProps {
  /** The one thing that the page is for. Absent where there is nothing to do, or where the page itself holds it. */
  nextStep?: ReactNode;
  children: ReactNode;
}

/** Large windows have room for the next step beside what it is about; elsewhere it has its own place. */
export const useHasNextStepBar = () => isNativeApp || !useLgScreen();

/**
 * A page whose next step always stands in the same place: at the lower edge, while the rest scrolls above it. On phones
 * the page scrolls by itself then, and its module says so with `scrolls`.
 */
export const PageWithNextStep = (props: PageWithNextStepProps) =>
  isNativeApp ? <PhonePage {...props} /> : <WebsitePage {...props} />;

const PhonePage = ({ nextStep, children }: PageWithNextStepProps) => (
  <ViewWithFooterAbsolute
    scrollable
    refreshControl={useContext(RefreshContext)}
    footerComponent={nextStep}
    footerContainerProps={{ style: { paddingBottom: 16 + usePageBottom() } }}
  >
    {children}
  </ViewWithFooterAbsolute>
);

const WebsitePage = ({ nextStep, children }: PageWithNextStepProps) => {
  const isTall = useTallScreen();
  return (
    <View>
      {children}
      {nextStep && <View style={[styles.bar, isTall && styles.inSight]}>{nextStep}</View>}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    marginTop: 12,
    padding: 16,
    backgroundColor: COLORS.white,
    borderTopWidth: 1,
    borderTopColor: COLORS.gray200,
  },
  inSight: { position: 'sticky', bottom: 0, zIndex: 10 } as unknown as ViewStyle,
});

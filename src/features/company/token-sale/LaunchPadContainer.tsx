/*
 * Stacks the sections of the token sale page from top to bottom with a gap of 40. The order of the
 * elements is the reading order, and no section gets props from here.
 */
import { StyleSheet, View } from 'react-native';
import { AboutProject } from './AboutProject';
import { GeneralInfo } from './GeneralInfo';
import { NextStep } from './next-step/NextStep';
import { Opening } from './Opening';
import { SaleInfor } from './SaleInfor';
import { TokenSharing } from './TokenSharing';
import { WhyInvest } from './WhyInvest';

export const LaunchPadContainer = () => (
  <View testID="launchpad-wrapper" style={styles.page}>
    <Opening />
    <SaleInfor />
    <NextStep />
    <AboutProject />
    <WhyInvest />
    <TokenSharing />
    <GeneralInfo />
  </View>
);

const styles = StyleSheet.create({ page: { gap: 40 } });

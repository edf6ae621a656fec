/*
 * Shows the banner's title and subtitle, with the button to the user's assets beneath if a handler
 * is given. The handler doubles as the switch: AssetsOverview leaves it out on small screens and
 * draws the button itself.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { LandingTitle } from '@/ui/kit/LandingTitle';
import { VText } from '@/ui/kit/VText';
import { MyAssetButton } from './MyAssetButton';

/** What the pool is for. */
export const OverviewLendingInfo = ({ onGoToMyAsset }: { onGoToMyAsset?: () => void }) => (
  <View style={styles.info}>
    <LandingTitle color="white">{translate('lending_banner_title')}</LandingTitle>
    {/* Whole: its end says when nobody can withdraw. */}
    <VText color="white">{translate('lending_banner_subtitle')}</VText>
    {onGoToMyAsset && <MyAssetButton onGoToMyAsset={onGoToMyAsset} />}
  </View>
);

const styles = StyleSheet.create({ info: { gap: 12 } });

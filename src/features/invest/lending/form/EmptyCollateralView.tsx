/*
 * Takes the place of the borrow form for a logged-in user without collateral: a title, an
 * explanation and one button. The button only calls onSupplyClicked, which the form page answers
 * by switching to the supply tab, so nothing is sent from here.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';

/** Nobody borrows against nothing. */
export const EmptyCollateralView = ({ onSupplyClicked }: { onSupplyClicked(): void }) => (
  <View style={styles.view}>
    <View style={styles.words}>
      <VText type="l2" bold align="center" testID="no-collateral-title">
        {translate('lending_no_collateral_title')}
      </VText>
      <VText type="l2" align="center" testID="no-collateral-description">
        {translate('lending_no_collateral_description')}
      </VText>
    </View>
    <Button testID="btn-supply-no-collateral" fullWidth title={translate('supply')} onPress={onSupplyClicked} />
  </View>
);

const styles = StyleSheet.create({ view: { gap: 24 }, words: { gap: 8 } });

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertSection } from '../kit/AlertSection';
import { CheckBox } from '../kit/CheckBox';

interface PriceConsentProps {
  /** Says by how much the price is worse than the market's. */
  warning: ReactNode;
  /** What somebody says who wants it all the same. */
  consent: string;
  isGiven: boolean;
  onChange(isGiven: boolean): void;
}

/** Nobody loses money by a slip of a digit: a price far from the market's counts once its owner has said that they know. */
export const PriceConsent = ({ warning, consent, isGiven, onChange }: PriceConsentProps) => (
  <View style={styles.block}>
    <AlertSection type="warning" hideCloseBtn testID="bad-price-warning" content={warning} />
    <CheckBox testID="accept-bad-price" title={consent} checked={isGiven} onPress={() => onChange(!isGiven)} />
  </View>
);

const styles = StyleSheet.create({ block: { gap: 12 } });

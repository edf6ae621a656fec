/*
 * Shows the given banks as radio buttons, with a button below for linking another account; the
 * list and the choice both belong to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Radio } from '@/ui/classic/Radio';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';

interface AutoBankingProps {
  /**
   * The value identifies a bank: it is the key, is compared with selectedOption and goes to
   * onSelect, so it must be unique. The label is only shown.
   */
  options: { label: string; value: string }[];
  /**
   * While it is undefined, no bank is selected.
   */
  selectedOption?: string;
  onSelect(value: string): void;
  onAddNew(): void;
}

/** Chooses the bank at which payments are seen by themselves. */
export const AutoBanking = ({ options, selectedOption, onSelect, onAddNew }: AutoBankingProps) => (
  <View testID="auto-banking" style={styles.banks}>
    <VText color="text600">{translate('p2p_banking_notice_info')}</VText>
    {options.map(({ label, value }) => (
      <Radio key={value} value={value} label={label} selected={value === selectedOption} onClick={onSelect} />
    ))}
    <Button type="light" size="small" title={translate('link_an_account')} onPress={onAddNew} />
  </View>
);

const styles = StyleSheet.create({ banks: { gap: 4, paddingTop: 12 } });

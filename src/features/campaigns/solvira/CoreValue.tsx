import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VImage } from '@/ui/classic/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { CampaignSection, Cards } from '../landing';

const coreValueData = () => [
  {
    src: '/solvira-visual/core-value-01.png',
    title: translate('solvira_confidence'),
    text: translate('solvira_core_value_intro_one'),
  },
  {
    src: '/solvira-visual/core-value-02.png',
    title: translate('solvira_self_control'),
    text: translate('solvira_core_value_intro_two'),
  },
  {
    src: '/solvira-visual/core-value-03.png',
    title: translate('solvira_earn_money'),
    text: translate('solvira_core_value_intro_three'),
  },
];

export const CoreValue = () => (
  <CampaignSection title={translate('solvira_core_value')} text={`“${translate('solvira_core_value_sub')}”`}>
    <Cards step={3}>
      {coreValueData().map(value => (
        <CoreValueItem key={value.src} {...value} />
      ))}
    </Cards>
  </CampaignSection>
);

function CoreValueItem({ src, title, text }: ReturnType<typeof coreValueData>[number]) {
  const size = useLgScreen() ? 155 : 80;
  return (
    <View style={styles.value}>
      <VImage src={src} width={size} height={size} resizeMode="contain" />
      <VText heading={3} bold size={24} align="center">
        {title}
      </VText>
      <VText color="text600" align="center">
        {text}
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({ value: { alignItems: 'center', gap: 12 } });

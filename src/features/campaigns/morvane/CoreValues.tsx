import { translate } from '@/i18n';
import { CampaignSection, Cards, PictureCard } from '../landing';

const coreValues = () => [
  {
    src: '/morvane/core-value-01.png',
    title: translate('mrv_core_values_01_title'),
    text: translate('mrv_core_values_01_des'),
  },
  {
    src: '/morvane/core-value-02.png',
    title: translate('mrv_core_values_02_title'),
    text: translate('mrv_core_values_02_des'),
  },
  {
    src: '/morvane/core-value-03.png',
    title: translate('mrv_core_values_03_title'),
    text: translate('mrv_core_values_03_des'),
  },
];

export const CoreValues = () => (
  <CampaignSection title={translate('mrv_core_value_title')}>
    <Cards step={3}>
      {coreValues().map(value => (
        <PictureCard key={value.src} {...value} />
      ))}
    </Cards>
  </CampaignSection>
);

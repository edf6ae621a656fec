import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Li, Ul } from '@/ui/markup';

/** What has to be done for a reward. */
export const RewardSteps = ({ head }: { head: string }) => (
  <>
    <VText>{head}</VText>
    <Ul>
      <Li>{translate('spin_step_1')}</Li>
      <Li>{translate('spin_step_2')}</Li>
      <Li>{translate('spin_step_3')}</Li>
    </Ul>
    <VText>{translate('spin_part_kyc')}</VText>
    <VText>{translate('spin_part_sale')}</VText>
  </>
);

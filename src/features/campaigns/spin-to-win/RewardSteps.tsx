import { VText } from '@/ui/kit/VText';
import { Li, Ul } from '@/ui/markup';

/** What has to be done for a reward. */
export const RewardSteps = ({ head }: { head: string }) => (
  <>
    <VText>{head}</VText>
    <Ul>
      <Li>Step 1: Create a new account</Li>
      <Li>Step 2: Get a spin with a random gift value from R70 to R720</Li>
      <Li>
        Step 3: Within 24 hours after receiving the gift, complete KYC level 2 (required) and complete the first crypto
        sale to ZAR to unlock the bonus
      </Li>
    </Ul>
    <VText>*KYC level 2: unlock 20%</VText>
    <VText>*Sell your crypto to ZAR: unlock 80%</VText>
  </>
);

import { useLgScreen } from '@/ui/kit/config/screens';
import { type Reason, Reasons, RegisterButton } from '../landing';
import { ABOUT_ZORV_EMAIL_PAYLOAD } from './campaign';

const aboutZorv: Reason[] = [
  { icon: 'about-zorv-01', title: 'Small capital', desc: 'Easy investment from only 1 USD' },
  { icon: 'about-zorv-02', title: 'App', desc: 'Easy-to-use interface for newbies' },
  { icon: 'about-zorv-03', title: 'Fiat wallet', desc: 'Buy and sell directly with fiat' },
  { icon: 'about-zorv-04', title: 'Forum', desc: 'Treasures of news, free knowledge' },
  { icon: 'about-zorv-05', title: 'Rating', desc: '4.7/5 satisfaction level on Trustpilot' },
  { icon: 'about-zorv-06', title: 'Support', desc: 'Enthusiastic support 24/7' },
];

export const AboutZorv = () => (
  <Reasons title="Why Vantorix" reasons={aboutZorv} src="/spin-to-win/about-zorv-banner.png">
    <RegisterButton
      from="root.spinToWinVisual"
      to={ABOUT_ZORV_EMAIL_PAYLOAD}
      title={useLgScreen() ? '1-step registration with Email' : undefined}
    />
  </Reasons>
);

import { isWeb } from '@/platform/target';
import { PlainText } from '@/ui/classic/PlainText';
import { useLgScreen, useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { inGenerations } from './generation';

interface PaymentWordsProps {
  paymentName: string;
  isFiatWallet?: boolean;
  /** Whether it stands behind something else in its line. */
  isMdScreen?: boolean;
}

const Classic = ({ paymentName, isMdScreen }: PaymentWordsProps) => (
  <PlainText size={16}>
    {isMdScreen && <PlainText color="base-light">{' – '}</PlainText>}
    {paymentName}
  </PlainText>
);

const V2 = ({ paymentName }: PaymentWordsProps) => <VText type="l4">{paymentName}</VText>;

/** For rows that are the newest themselves. */
export const PaymentWordsV2Point1 = ({ paymentName }: PaymentWordsProps) => (
  <VText type={useLgScreen() && isWeb ? 'l3' : 'l4'} numberOfLines={2}>
    {paymentName}
  </VText>
);

const Drawn = inGenerations('PaymentMethod', { classic: Classic, v2: V2, 'v2.1': PaymentWordsV2Point1 });

/** The words for how an offer is paid. */
export const PaymentWords = (props: PaymentWordsProps) => <Drawn isMdScreen={useMdScreen()} {...props} />;

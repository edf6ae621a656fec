import { View } from 'react-native';
import { useLgScreen } from '@/ui/kit/config/screens';
import { DashedLine } from '@/ui/kit/DashedLine';
import { VText } from '@/ui/kit/VText';

interface Props {
  heading: string;
  subHeading: string;
  /** Leads the eye down to what follows. */
  hasDivider?: boolean;
}

/** What a section of a landing page is about. */
export function InfoText({ heading, subHeading, hasDivider }: Props) {
  // Screen size changes only the look of the text. The heading stays at level 2, so the page's
  // outline is the same on every screen.
  const isWide = useLgScreen();
  return (
    <View style={{ alignItems: 'center', gap: 12 }}>
      <VText type={isWide ? 'd4' : 'h4'} heading={2} bold color="purple" align="center">
        {heading}
      </VText>
      <VText type={isWide ? 'l2' : 'l3'} color="text700" align="center">
        {subHeading}
      </VText>
      {hasDivider && (
        <View style={{ height: 40 }}>
          <DashedLine isHorizontal={false} />
        </View>
      )}
    </View>
  );
}

/*
 * Lays out a list of reasons as a wrapping grid inside a titled section. The screen's width
 * decides how many share a row, and each cell takes an equal percentage of it. Titles serve as
 * keys, so two reasons must not share one.
 */
import { StyleSheet, View } from 'react-native';
import { VImage } from '@/ui/classic/VImage';
import { useMdScreen, useXlScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { CountrySection } from './CountrySection';

interface Reason {
  img: string;
  title: string;
  content: string;
}

/** Why somebody should trade here: three in a row where there is room. */
export function ReasonsSection({ head, desc, list }: { head: string; desc: string; list: Reason[] }) {
  // Counts the breakpoints that are met and adds one: none gives 1 and a width of 100%, one gives
  // 2 and 50%, both give 3 and about 33.3%.
  const inRow = [useMdScreen(), useXlScreen()].filter(Boolean).length + 1;
  return (
    <CountrySection isWhite head={head} desc={desc} testID="country-reasons">
      <View style={styles.reasons}>
        {list.map(reason => (
          <View key={reason.title} style={[styles.reason, { width: `${100 / inRow}%` }]}>
            <ReasonItem {...reason} />
          </View>
        ))}
      </View>
    </CountrySection>
  );
}

const ReasonItem = ({ img, title, content }: Reason) => (
  <>
    <VImage src={img} width={56} height={56} />
    <VText heading={3} size={18} bold>
      {title}
    </VText>
    <VText color="text700">{content}</VText>
  </>
);

/**
 * The margin of -12 cancels the outer padding of the cells. Spacing comes from padding because a
 * column gap on top of widths that fill 100% would push the last cell down.
 */
const styles = StyleSheet.create({
  reasons: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 24, marginHorizontal: -12 },
  reason: { gap: 8, paddingHorizontal: 12 },
});

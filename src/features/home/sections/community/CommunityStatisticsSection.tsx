/*
 * Shows fixed figures about the community, with a title and a description that are translated by
 * group. The screen's width decides how many stand side by side.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

/** As the operator counts them, not worked out here. */
const communityStatistics = [
  { total: '80,000+', group: 'follower' },
  { total: '54,000+', group: 'member' },
  { total: '600,000+', group: 'email' },
  { total: '9,000+', group: 'trustpilot' },
] as const;

/** How many people are here already: in a row, or two by two. */
export function CommunityStatisticsSection() {
  // Four quarters fill one row; four halves make two rows of two.
  const share = useLgScreen() ? '25%' : '50%';
  return (
    <Container>
      <View style={styles.figures}>
        {communityStatistics.map(({ total, group }) => (
          <View key={group} style={[styles.figure, { width: share }]}>
            <VText type="h2">{total}</VText>
            <VText type="h6">{translate(`mrv_community_${group}_title`)}</VText>
            <VText color="text600">{translate(`mrv_community_${group}_des`)}</VText>
          </View>
        ))}
      </View>
    </Container>
  );
}

/**
 * The space between columns is padding inside each figure. A column gap would add to widths that
 * already make 100% and push the last figure onto the next row.
 */
const styles = StyleSheet.create({
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 24, paddingVertical: 48 },
  figure: { paddingRight: 16 },
});

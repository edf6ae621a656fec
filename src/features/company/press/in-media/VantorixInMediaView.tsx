/*
 * Invites the reader on to the press page with a heading, a line of text and a button. It only
 * reports the press; where that leads is the container's matter. The text is white and light
 * purple and no background is set here, so it has to be placed on a dark one. Sizes and gaps
 * follow the screen width.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';

export function VantorixInMediaView({ gotoAboutPress }: { gotoAboutPress(): void }) {
  const isWide = useLgScreen();
  return (
    <View>
      <VText heading={2} type={isWide ? 'h2' : 'h5'} bold color="white" align="center">
        {translate('vantorix_in_media')}
      </VText>
      <Space size={isWide ? '5x' : '3x'} />
      <VText type={isWide ? 'l1' : 'l2'} color="lightPurple700" align="center">
        {translate('vantorix_in_media_description')}
      </VText>
      <Space size={isWide ? '16x' : '6x'} />
      <View style={styles.centred}>
        <Button
          testID="press-explore-more-btn"
          title={translate('explore_more')}
          size={isWide ? 'large' : 'small'}
          paddingHorizontal="6x"
          onPress={gotoAboutPress}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });

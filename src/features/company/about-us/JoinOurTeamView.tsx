/*
 * Invites the reader to the careers page with a heading, a text and a button laid out by
 * BesidePicture. The button's press handler comes from usePageLink. The component doesn't check
 * whether the careers route is built; AboutUsView does so before rendering it.
 */
import { StyleSheet, View } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import { BesidePicture } from './BesidePicture';

/**
 * Kept outside the component, so usePageLink is given the same object on every render.
 */
const careers = { type: 'root.careers' };

export function JoinOurTeamView() {
  const isWide = useLgScreen();
  const { onPress } = usePageLink(careers);
  return (
    <BesidePicture src="/about/join-our-team.png">
      <VText heading={2} type={isWide ? 'h2' : 'l1'} bold color="white" transform="uppercase">
        {translate('join_our_team')}
      </VText>
      <Space size={isWide ? '6x' : '2x'} />
      <VText type={isWide ? 'l1' : 'l3'} color="lightPurple800">
        {translate('join_our_team_description')}
      </VText>
      <Space size="6x" />
      <View style={styles.row}>
        <Button
          title={translate('join_our_team')}
          titleProps={{ transform: 'capitalize' }}
          size={isWide ? 'large' : 'small'}
          paddingHorizontal="6x"
          onPress={onPress}
        />
      </View>
    </BesidePicture>
  );
}

/**
 * A column stretches its children across by default; the row lets the button keep the width of its
 * content.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row' } });

import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { useIsLoggedIn } from '@/core/session';
import { getCurrentLocale, translate } from '@/i18n';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { VImage } from '@/ui/classic/VImage';
import { Button } from '@/ui/kit/Button';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { CampaignSection } from '../landing';
import { ABOUT_ZORV_EMAIL_PAYLOAD } from './register';

/** What the campaign is about. On small screens its picture stands above the words. */
export const BannerIntroduction = () => (
  <CampaignSection>
    <View style={useLgScreen() ? styles.row : styles.column}>
      <LeftBoard />
      <RightBoard />
    </View>
  </CampaignSection>
);

function LeftBoard() {
  const stateGo = useStateGo();
  return (
    <View style={styles.words}>
      <VText size={48} heading={PAGE_HEADING} bold>
        Morvane
      </VText>
      <VText size={useLgScreen() ? 36 : 24}>{translate('mrv_slogan')}</VText>
      <VText size={18} color="text600">
        {translate('mrv_intro_text')}
      </VText>
      {!useIsLoggedIn() && (
        <Button
          wider
          shape="round"
          align="left"
          title={translate('register_now')}
          right={<Icon name="right" size={20} color="white" />}
          onPress={() => stateGo(ABOUT_ZORV_EMAIL_PAYLOAD)}
        />
      )}
    </View>
  );
}

const RightBoard = () => (
  <View style={styles.picture}>
    <VImage
      src={`/morvane/banner-${getCurrentLocale() === 'vi' ? 'vi' : 'en'}.png`}
      height={useLgScreen() ? 340 : 200}
      resizeMode="contain"
      lazyload={false}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 48 },
  column: { flexDirection: 'column-reverse', gap: 24 },
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto', gap: 16 },
  picture: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
});

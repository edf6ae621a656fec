/*
 * Closes the South African landing with support cards and a last call to register. supportCards
 * builds the list afresh on each render and drops the cards whose target this build or its
 * settings lack. What remains goes to SupportItem, which decides between link and chat. The
 * register button goes through stateGo with the lastSection target.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { settings } from '@/platform/settings';
import { VImage } from '@/ui/classic/VImage';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { socialAddresses } from '../../sections/community';
import { CallToAction } from '../market/CallToAction';
import { LandingSection } from '../market/LandingSection';
import { SupportItem } from './SupportItem';
import { campaign, utmLogin } from './utmLogin';

/**
 * Built once, when the module loads. URLSearchParams turns the tags into
 * utm_source=lp-learn&utm_medium=230505_za and so on, because this card opens a plain address and
 * not a route action with a query.
 */
const learningPage = `/learn/za?${new URLSearchParams(campaign('lp-learn'))}`;

/** Those that lead somewhere in this build. */
function supportCards() {
  // A missing address becomes '', which takes the community card out below. Were the card kept,
  // SupportItem would treat the empty link as none and open the chat under a community title.
  const { facebookAfrica = '' } = socialAddresses();
  // The chat card carries no hyperlink on purpose: that is what makes SupportItem open the
  // messenger. With SERVICES_URL empty it is left out, and if all three checks fail the row is
  // simply empty.
  return [
    {
      title: translate('landing_za_news_title'),
      buttonText: translate('landing_za_news_button'),
      imageUrl: '/za_home_support_1.png',
      hyperlink: learningPage,
      isThere: isBuilt('root.landing', { mode: 'learn' }),
    },
    {
      title: translate('landing_za_community_title'),
      buttonText: translate('landing_za_community_button'),
      imageUrl: '/za_home_support_2.png',
      hyperlink: facebookAfrica,
      isThere: facebookAfrica !== '',
    },
    {
      title: translate('landing_za_chat_title'),
      buttonText: translate('landing_za_chat_button'),
      imageUrl: '/za_home_support_3.png',
      isThere: settings.SERVICES_URL !== '',
    },
  ].filter(({ isThere }) => isThere);
}

/** Where to turn with questions, and the way in. */
export function SupportView() {
  const stateGo = useStateGo();
  const isWide = useLgScreen();
  // Both sizes keep the same shape: 330 / 200 and 264 / 160 are each 1.65.
  const picture = isWide ? { width: 330, height: 200 } : { width: 264, height: 160 };
  return (
    <LandingSection testID="ng-support-container">
      <VImage src="/logo-new.png" width={101} height={20} align="center" alt="Vantorix's Logo" />
      <VText testID="landing-ng-trading-title" type={isWide ? 'h2' : 'h5'} heading={2} bold align="center">
        {translate('landing_za_support_title')}
      </VText>
      <View style={styles.cards}>
        {supportCards().map(({ isThere: _, ...card }, at) => (
          <SupportItem key={`${card.title}-${at}`} {...card} />
        ))}
      </View>
      <View style={styles.last}>
        <VImage src="/za_home_one_click.png" {...picture} align="center" />
        <View>
          <VText type="h6" align="center">
            {translate('landing_za_one_click')}
          </VText>
          <VText type="h6" align="center">
            {translate('landing_za_join')}
          </VText>
        </View>
        <CallToAction
          testID="landing-ng-btn-get-started"
          title={translate('register_now')}
          onPress={() => stateGo(utmLogin.lastSection)}
        />
      </View>
    </LandingSection>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  last: {
    gap: 16,
    padding: 24,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
});

/*
 * Puts together the page of one trader. Profile takes the name and country from the address and
 * hands them to Trader, which loads the public profile through usePublicProfile and passes it down
 * to the cards. The offers and the written reviews need only the name, so they do not wait for the
 * profile, while the figures and the table show skeletons until it is there. An error takes the
 * place of all the cards and offers to load again.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getCurrentCoin } from '@/core/amounts';
import { selectUserP2pOfferListV2Point1Enabled } from '@/core/session';
import { useRedirectAfterLogin } from '@/features/account/login';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { Col } from '@/ui/classic/Col';
import { Hr } from '@/ui/classic/Hr';
import { Row } from '@/ui/classic/Row';
import { Card } from '@/ui/kit/Card';
import { useLgScreen } from '@/ui/kit/config/screens';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { LandingNavBar } from '../../my-trades/nav-bar';
import { OffersList } from '../offers-list';
import type { OfferType } from '../records';
import { ProfileFeedbackContents } from './ProfileFeedbackContents';
import { Relation } from './Relation';
import { SummaryTable } from './SummaryTable';
import { TraderHead } from './TraderHead';
import { TradingSummary } from './TradingSummary';
import { usePublicProfile } from './usePublicProfile';

/** A trader as others see them. */
export function Profile({ match }: PageProps) {
  const { username, country } = match.params;
  const isNewest = useSelector(selectUserP2pOfferListV2Point1Enabled);
  // The selector above has to run before this return, since hooks must be called in the same order
  // on each render.
  if (!username) return <OwnProfileOfNobody />;
  return (
    <>
      {isNewest && <LandingNavBar />}
      <Container>
        {(isNewest || isNativeApp) && <PageHead title={translate('main_title_profile')} />}
        <Trader username={username} country={country} />
      </Container>
    </>
  );
}

interface TraderProps {
  username: string;
  /** Whose offers are shown there; all of them without it. */
  country?: string;
}

/** First what decides whether one trades with them at all, then their offers, and what there is to read. */
export function Trader({ username, country }: TraderProps) {
  const { profile, error, load } = usePublicProfile(username);
  const isWide = useLgScreen();
  // As `??` passes over only null and undefined, an isBlocked of false wins over a
  // blocked_by_current_user of true, and the offers are mounted again. While there is no profile
  // the result is undefined, which counts as not blocked, so the offers are already shown then.
  const isBlocked = profile?.isBlocked ?? profile?.blocked_by_current_user;
  if (error) return <LoadFailed message={error} onReload={load} />;
  return (
    <View style={styles.parts}>
      <Card size={isWide ? 'xl' : 'md'} style={styles.head}>
        <TraderHead username={username} profile={profile} />
        {profile ? <TradingSummary profile={profile} /> : <Skeleton rows={1} rowHeight={48} />}
      </Card>
      {/* Whoever lets them back finds their offers loaded anew. */}
      {!isBlocked && <Offers username={username} country={country} />}
      <Row>
        <Col lg={6}>
          <Card>{profile ? <SummaryTable publicProfile={profile} /> : <Skeleton rows={6} rowHeight={44} />}</Card>
        </Col>
        <Col lg={6}>
          <Card>
            <ProfileFeedbackContents username={username} summary={profile?.feedback_summary} />
          </Card>
        </Col>
      </Row>
      {profile && <Relation profile={profile} />}
    </View>
  );
}

function Offers({ username, country: countryCode }: TraderProps) {
  // Both lists share coin, country and trader and differ in the offer type alone; each also has a
  // pageKey of its own. The coin is read anew on each render.
  const filters = (offerType: OfferType) => ({ coin: getCurrentCoin(), offerType, countryCode, username });
  return (
    <View style={styles.offers}>
      <OffersList offerScope="personal" filters={filters('sell')} pageKey="sell-page" />
      <Hr />
      <OffersList offerScope="personal" filters={filters('buy')} pageKey="buy-page" />
    </View>
  );
}

/** "/profile" is the reader's own page, and nobody is signed in. */
function OwnProfileOfNobody() {
  // The route given below carries no username, because none is known before somebody has logged
  // in.
  const logIn = useRedirectAfterLogin();
  return (
    <Container>
      <EmptyBox
        title={translate('other_login_first')}
        btnTitle={translate('log_in')}
        onPress={() => logIn({ type: 'root.profile.redirect' })}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  parts: { paddingBottom: 24 },
  head: { gap: 20 },
  offers: { paddingTop: 4, paddingBottom: 24 },
});

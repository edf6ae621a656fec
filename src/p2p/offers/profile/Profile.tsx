/*
 * Puts one trader's page together from the username in the route: a card with the summary, a card
 * with the feedback, then the trader's sell offers and below them the buy offers. Both cards load
 * by the username alone, while the two lists get a set of filters each. Without a username there
 * is nobody to show, and the reader is asked to log in instead.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getCurrentCoin } from '@/core/amounts';
import { useStateGo } from '@/core/app-state';
import { selectUserP2pOfferListV2Point1Enabled } from '@/core/session';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { Hr } from '@/ui/atoms/Hr';
import { Container } from '@/ui/base/Container';
import { Col } from '@/ui/components/Col';
import { Row } from '@/ui/components/Row';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { VText } from '@/ui/kit/VText';
import { LandingNavBar } from '../../trading/nav-bar';
import { OffersList } from '../offers-list';
import type { OfferType } from '../records';
import { ProfileFeedbackContents } from './ProfileFeedbackContents';
import { ProfileSummary } from './ProfileSummary';

/** A trader as others see them: what they have proved, what people say, and what they offer. */
export function Profile({ match }: PageProps) {
  const { username, country: countryCode } = match.params;
  // The lists below call this once each, so filters('sell') and filters('buy') share coin, country
  // and username and differ in offerType alone.
  const filters = (offerType: OfferType) => ({ coin: getCurrentCoin(), offerType, countryCode, username });
  const isNewest = useSelector(selectUserP2pOfferListV2Point1Enabled);
  // This has to stay below useSelector: React needs the same hooks in the same order on each
  // render, whether or not the route names a trader.
  if (!username) return <OwnProfileOfNobody />;
  return (
    <>
      {isNewest && <LandingNavBar />}
      <Container>
        <View style={styles.page}>
          <View style={styles.name}>
            <VText type="h3">{username}</VText>
          </View>
          <Row>
            <Col xs={12} lg={6}>
              <Card>
                <ProfileSummary username={username} />
              </Card>
            </Col>
            <Col xs={12} lg={6}>
              <Card>
                <ProfileFeedbackContents username={username} />
              </Card>
            </Col>
          </Row>
          <OffersList offerScope="personal" filters={filters('sell')} />
          <Hr />
          <OffersList offerScope="personal" filters={filters('buy')} />
        </View>
      </Container>
    </>
  );
}

/** "/profile" is the reader's own page, and nobody is signed in. */
function OwnProfileOfNobody() {
  // The login page is opened through the app's own navigation when the button is pressed, not by a
  // redirect, so the reader can also stay here.
  const stateGo = useStateGo();
  return (
    <Container>
      <EmptyBox
        title={translate('other_login_first')}
        btnTitle={translate('log_in')}
        onPress={() => stateGo({ type: 'root.login' })}
      />
    </Container>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 16 }, name: { paddingBottom: 12 } });

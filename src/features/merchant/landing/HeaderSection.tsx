/*
 * Opens the landing page with a title, a description, at most one button and a video. The button
 * depends on two things: what the user's session allows and whether the service is offered. Screen
 * width decides between two columns with words on the left and a single centred column.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectUserAllowedPaymentGatewayFeatures } from '@/core/session';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { Section } from '@/ui/classic/Section';
import { Button } from '@/ui/kit/Button';
import { useLgScreen } from '@/ui/kit/config/screens';
import { LandingTitle } from '@/ui/kit/LandingTitle';
import { VText } from '@/ui/kit/VText';
import { IntroductionVideo } from './IntroductionVideo';

/** What it is, and the way in where it is offered. */
export const HeaderSection = ({ isOffered }: { isOffered: boolean }) => (
  <Section size="lg" negative>
    <HeaderContent isOffered={isOffered} />
  </Section>
);

function HeaderContent({ isOffered }: { isOffered: boolean }) {
  const stateGo = useStateGo();
  // Only the 'charge' feature counts here: a list with just 'product' and 'invoice' gives false.
  // Without a list the result is undefined, which also counts as no merchant.
  const isMerchant = useSelector(selectUserAllowedPaymentGatewayFeatures)?.includes('charge');
  // Has to match the lg columns below: the words are centred just when the video moves beneath
  // them.
  const isLarge = useLgScreen();
  const align = isLarge ? 'left' : 'center';
  // A merchant gets the dashboard button even where the service is not offered. Others get the
  // registration button where it is offered, and no button where it is not.
  return (
    <Row alignItems="center" verticalSpacing="xl">
      <Col xs={12} lg={6}>
        <View style={[styles.words, !isLarge && styles.centred]}>
          {/* The phone's header says it already. */}
          {!isNativeApp && (
            <LandingTitle color="white" align={align}>
              {translate('vantorix_payment_gateway')}
            </LandingTitle>
          )}
          <VText type="l2" color="white" align={align}>
            {translate('payment_gateway_description')}
          </VText>
          {isMerchant && (
            <Button
              title={translate('merchant_open_dashboard')}
              onPress={() => stateGo({ type: 'root.merchantDashboard', payload: { category: 'payment' } })}
            />
          )}
          {isOffered && !isMerchant && (
            <Button
              title={translate('merchant_registration_title')}
              // Whoever has registered finds there how it stands.
              onPress={() => stateGo({ type: 'root.merchantRegistrationRequestResult' })}
            />
          )}
        </View>
      </Col>
      <Col xs={12} lg={6}>
        <IntroductionVideo />
      </Col>
    </Row>
  );
}

/**
 * With flex-start the button keeps its own width and does not stretch across the column. On
 * smaller screens centred comes later in the style array, so its alignItems wins while the gap of
 * 16 stays.
 */
const styles = StyleSheet.create({
  words: { gap: 16, alignItems: 'flex-start' },
  centred: { alignItems: 'center' },
});

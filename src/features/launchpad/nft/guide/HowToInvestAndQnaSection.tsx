/*
 * Lays out the guide with steps and questions in the main column and, on wide screens, a table of
 * contents and the support panel beside them. Each useSection gives a `place` for the part's view
 * and a `goThere` for its entry in the contents, so the two must come from the same call. Narrow
 * screens have no contents, and the support panel stands between steps and questions there.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { useSection } from '@/ui/base/useSection';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { Section } from '@/ui/classic/Section';
import { StickyTop } from '@/ui/classic/StickyTop';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { SupportPanel } from '../pieces/SupportPanel';
import { Contents } from './Contents';
import { HowToInvestDetails } from './HowToInvestDetails';
import { Questions } from './Questions';
import { stepGroups } from './steps';

/** The way to the first NFT step by step, then what people ask. */
export function HowToInvestAndQnaSection() {
  const isLarge = useLgScreen();
  const howTo = useSection('how-to-invest');
  const questions = useSection('questions-and-answers');
  // Native apps draw this as it is, other platforms inside StickyTop.
  const aside = (
    <View style={{ gap: 16 }}>
      <Contents
        entries={[
          { title: translate('artuvo_how_to_invest'), onPress: howTo.goThere },
          { title: translate('artuvo_questions'), onPress: questions.goThere },
        ]}
      />
      <SupportPanel />
    </View>
  );
  // The groups are numbered from 1 while `index` starts at 0, so the first one gets stepIndex 1.
  return (
    <Section>
      <Row>
        <Col xs={12} md={8}>
          <View style={{ gap: 32 }}>
            <View {...howTo.place} style={{ gap: 24 }}>
              <Title>{translate('artuvo_how_to_invest')}</Title>
              {stepGroups().map((group, index) => (
                <HowToInvestDetails key={group.title} stepIndex={index + 1} {...group} />
              ))}
            </View>
            {!isLarge && <SupportPanel />}
            <View {...questions.place} style={{ gap: 12 }}>
              <Title>{translate('artuvo_questions')}</Title>
              <Questions />
            </View>
          </View>
        </Col>
        <Col xs={12} md={4}>
          {isLarge && (isNativeApp ? aside : <StickyTop>{aside}</StickyTop>)}
        </Col>
      </Row>
    </Section>
  );
}

/**
 * Second-level headings, because the groups of steps below them use the third level.
 */
const Title = ({ children }: { children: ReactNode }) => (
  <VText type="h4" heading={2}>
    {children}
  </VText>
);

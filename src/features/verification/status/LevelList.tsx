/*
 * Draws the levels as numbered rows and decides what stands at the end of each: a link to its
 * step, the phone number's own status, or an explanation why the bank account has to wait. The
 * numbers count rows, not levels, so they shift when basic documents are listed. The next row is
 * found by identity, so nextOf has to return one of the very objects in items.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { PhoneNumberStatus } from '../phone-status';
import type { UserVerificationFields } from '../records';
import { BankExplanation } from './BankExplanation';
import { LevelComponent } from './LevelComponent';
import type { LevelItem } from './levels';
import { nextOf } from './summary';

interface LevelListProps {
  items: LevelItem[];
  user: UserVerificationFields;
}

/** All levels, each with its way on. */
export const LevelList = ({ items, user }: LevelListProps) => (
  <Card>
    <View style={styles.levels}>
      <View style={styles.rows}>
        {items.map((item, index) => (
          <LevelComponent key={item.verifyFor} item={item} step={index + 1} isNext={item === nextOf(items)}>
            <LevelAction item={item} user={user} />
          </LevelComponent>
        ))}
      </View>
    </View>
  </Card>
);

function LevelAction({ item: { verifyFor, status, step }, user }: { item: LevelItem; user: UserVerificationFields }) {
  const link = step && (
    <RootLink isTarget to={{ type: step.page }}>
      <VText type="l4" bold color="primaryA">
        {translate(step.action)}
      </VText>
    </RootLink>
  );
  if (verifyFor === 'phone')
    return <PhoneNumberStatus showPhoneNumberIfVerified showEmptyMessage={false} goToActionElement={() => link} />;
  // After basic documents others come first, and an account that was decided about isn't asked for again.
  const waits = verifyFor === 'bank' && user.doc_status === 'temporarily_verified' && isUndecided(status);
  // With doc_status 'temporarily_verified' and a bank status of 'empty' there is no link, so the
  // explanation shows; with 'verifying' the row stays bare.
  return link ?? (waits && <BankExplanation />);
}

const isUndecided = (status: string) => status === 'empty' || status === 'rejected';

/**
 * The margin of -1 pushes the first row's top border out of the outer view, whose overflow:
 * 'hidden' cuts it off.
 */
const styles = StyleSheet.create({
  levels: { overflow: 'hidden', marginVertical: -12 },
  // Above the first level there is no line.
  rows: { marginTop: -1 },
});

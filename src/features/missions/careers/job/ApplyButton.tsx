import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { openURL } from '@/platform/openURL';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import type { JobItem } from '../records';

/** Begins a mail to whoever reads the applications. Their address stands below: not every device has a mail program. */
export function ApplyButton({ contact_email, job_title }: Pick<JobItem, 'contact_email' | 'job_title'>) {
  if (!contact_email) return null;
  const address = `mailto:${contact_email}?subject=${encodeURIComponent(job_title)}`;
  return (
    <View style={styles.apply}>
      <Button size="large" title={translate('apply_now')} onPress={() => void openURL(address)} />
      <VText type="l4" color="text600" selectable>
        {translate('careers_apply_by_email', { email: contact_email })}
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({ apply: { alignItems: 'flex-start', gap: 8 } });

import { StyleSheet } from 'react-native';
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';
import { buildLocation } from '@/navigation';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { ZorvQR } from '@/ui/media/ZorvQR';

interface Props {
  title: string;
  guide: string;
  /** What customers see. */
  page: { type: string; payload: Record<string, unknown> };
}

/** A page that a merchant gives to customers: as a link, or as a code that their phones read. */
export function CustomerLink({ title, guide, page }: Props) {
  const domain = SERVER_ENV.beta_domain ?? COIN_CURRENCY_CONFIG.domain ?? '';
  const link = domain + buildLocation({ ...page, meta: { query: {} } }).pathname;
  return (
    <Card testID="customer-link" style={styles.link}>
      <VText heading={2} type="h5">
        {title}
      </VText>
      <VText color="text600">{guide}</VText>
      <CopiableArea value={link} name={title} />
      <ZorvQR text={link} sm center />
    </Card>
  );
}

const styles = StyleSheet.create({ link: { gap: 12 } });

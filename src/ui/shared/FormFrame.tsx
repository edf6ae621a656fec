import { type DimensionValue, View } from 'react-native';
import { FORM_SENT, isFormsSite } from '@/platform/formsSite';
import { isWithinSite } from '@/platform/isWithinSite';
import { settings } from '@/platform/settings';
import { WebPage } from '@/platform/WebPage';

interface Props {
  address: string;
  title: string;
  height: DimensionValue;
  onSent?: () => void;
}

/**
 * A form of the operator's form service, in the page. Addresses come with what authors write: any other page stays out,
 * and only the service itself can say that the form was sent.
 */
export const FormFrame = ({ address, title, height, onSent }: Props) =>
  isWithinSite(settings.FORMS_URL, address) ? (
    <View style={{ width: '100%', height }}>
      <WebPage
        address={address}
        title={title}
        onMessage={(text, from) => {
          if (text === FORM_SENT && isFormsSite(from)) onSent?.();
        }}
      />
    </View>
  ) : null;

import { useLoginHere } from '@/navigation/location/useLoginHere';
import { Button, type ButtonProps } from '@/ui/kit/Button';

/** For strangers: through the login, and back to this page. */
export const LogInButton = (props: Pick<ButtonProps, 'title' | 'type' | 'align'>) => (
  <Button {...props} onPress={useLoginHere()} />
);

/*
 * Draws one large button in a centred box, 460 wide on large screens and 343 otherwise, but no
 * wider than its parent.
 */
import { View } from 'react-native';
import { Button } from '@/ui/kit/Button';
import { useLgScreen } from '@/ui/kit/config/screens';

interface Props {
  title: string;
  onPress(): void;
  testID?: string;
}

/** The one thing to do next. */
export const CallToAction = (button: Props) => (
  <View style={{ width: useLgScreen() ? 460 : 343, maxWidth: '100%', alignSelf: 'center' }}>
    <Button size="large" fullWidth {...button} />
  </View>
);

import { Button } from '@/ui/kit/Button';

/** In test builds the pictures can be taken without a face. */
export const TestButton = ({ onPress }: { onPress(): void }) => (
  <Button type="text" title="Test" testID="ekyc-test-face" onPress={onPress} />
);

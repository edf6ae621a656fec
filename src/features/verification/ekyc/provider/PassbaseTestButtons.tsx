import { VButton } from '@/ui/classic/VButton';
import type { PassbaseEvents } from './PassbaseButton';

/** In test builds these stand for the provider: each is one way in which a check ends. */
export const PassbaseTestButtons = ({ onSubmitted, onError }: PassbaseEvents) => (
  <>
    <VButton testID="test-passbase-success-case" onClick={() => onSubmitted('test-key')}>
      Success
    </VButton>
    <VButton testID="test-passbase-duplicated-key-case" onClick={() => onSubmitted('used-before')}>
      Dupplicated Key
    </VButton>
    <VButton testID="test-passbase-error-case" onClick={() => onError('UNSUPPORTED_BROWSER', { step: 'RESOURCE' })}>
      Error
    </VButton>
  </>
);

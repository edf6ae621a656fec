import '@/platform/laterCode';
import { isWeb } from '@/platform/target';
import { beginLoading } from './load';

// The phone app first has to choose whether it is this one that opens.
if (isWeb) beginLoading();

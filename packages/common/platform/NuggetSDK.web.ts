import { gatewaySdk } from './payments/gatewaySdk';
import type { NuggetInstance, NuggetInstanceArguments } from './nuggetTypes';

export interface NuggetPageModule {
  getInstance(...given: NuggetInstanceArguments): NuggetInstance;
}

export const NuggetSDK: NuggetPageModule = {
  getInstance: (...given) => gatewaySdk<NuggetPageModule>('NuggetSDK').getInstance(...given),
};

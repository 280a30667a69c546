/*
 * Stands in for the device-scoring SDK: create does nothing, and a token is 'device-' with the
 * current milliseconds.
 */
import type { JuicyScoreModule } from '../../../../packages/common/platform/JuicyScoreSdk';
import type { Sdk } from '../Sdk';

export const deviceRisk: Sdk = {
  modules: () => {
    const JuicyScore: JuicyScoreModule = {
      create: () => {},
      getToken: () => Promise.resolve(`device-${Date.now()}`),
    };
    return { JuicyScore };
  },
};

import { exitIntentReducer } from './exitIntentReducer';
import { flashDiscountReducer } from './flashDiscountReducer';

export const offerSlices = { exitIntentReducer, flashDiscountReducer };

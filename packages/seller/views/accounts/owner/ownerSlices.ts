import { configReducer } from '../../shared/configReducer';
import { ownerPreLogin } from '../ownerPreLogin';

export const ownerSlices = { configReducer, ownerPreLogin };

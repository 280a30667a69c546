import { uploadProperty } from './uploadProperty';

export const uploadPropertySlices = { uploadProperty };

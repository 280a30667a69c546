/*
 * Puts the form’s state into the store under `uploadProperty`.
 */
import { uploadProperty } from './state/uploadProperty';

export const uploadPropertySlices = { uploadProperty };

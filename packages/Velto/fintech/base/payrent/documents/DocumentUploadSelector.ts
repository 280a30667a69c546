/*
 * Gives the upload screens their settings and the state of the upload. The three config selectors
 * share one input and parse it again only when that object is replaced, so a screen gets the same
 * result between renders. The two flags are read straight from the reducer.
 */
import { createSelector } from '@reduxjs/toolkit';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import type { ConfigDataState } from '../../shell/state/configData';
import type { DocumentUploadState } from './documentUploadReducer';
import { parseFormScreenConfig, parseIntroScreenConfig } from './uploadConfig';

interface ConfigState {
  readonly configData: ConfigDataState;
}
interface UploadState {
  readonly documentUploadReducer: DocumentUploadState;
}

/**
 * Stays undefined until the settings have come; the parsers turn that into empty groups.
 */
const getConfig = ({ configData }: ConfigState): unknown =>
  configData.configGroupData?.RentPayConfig?.RAUploadConfig;

export const DocumentUploadSelector = {
  getIntroScreenConfig: createSelector([getConfig], parseIntroScreenConfig),
  getFormScreenConfig: createSelector([getConfig], parseFormScreenConfig),
  getSuccessScreenConfig: createSelector([getConfig], (config) => fieldsOf(fieldsOf(config).successScreen)),
  isDocumentUploading: ({ documentUploadReducer }: UploadState): boolean =>
    documentUploadReducer.isDocumentUploading,
  isAmountFocusing: ({ documentUploadReducer }: UploadState): boolean => documentUploadReducer.isFocusInput,
};

/*
 * Scans the paying device with the JuicyScore SDK and keeps the resulting token in the store.
 * reportDevice is the guarded way in: it checks the conditions, waits for the scan and then marks
 * it as sent, whereas initializeJuicyScore scans without any check.
 */
import type { Dispatch } from 'redux';
import { getJuicySdkVersion, isDevQAEnabled, isTavrenoMainApp } from '@tavreno/common/platform/buildConfig';
import { JuicyScoreSdk } from '@tavreno/common/platform/JuicyScoreSdk';
import { isAndroid } from '@tavreno/common/platform/platform';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import type { SuiteState } from '../../shared/state/SuiteState';
import { CheckoutActions } from '../checkout/CheckoutActions';
import { setJuicySdkToken } from '../state/POCActions';

/**
 * Strictly true: a 1 or the text "true" leaves the experiment off.
 */
export const getJuicyScoreExp = ({ abTesting }: SuiteState): boolean =>
  fieldsOf(abTesting).juicyScoreExp === true;

export const shouldEnableJuicyScore = (flag: boolean, extraFlag = true): boolean =>
  isAndroid() && isTavrenoMainApp() && flag && extraFlag && !isDevQAEnabled();

export const initializeJuicyScore = async (dispatch: Dispatch): Promise<void> => {
  const token = await JuicyScoreSdk.scan({
    apiKey: getJuicySdkVersion(),
    scanPorts: false,
    collectGeoInfo: true,
    collectMacAddress: false,
    debug: false,
  });
  // Without a token nothing is dispatched, so one stored earlier stays.
  if (token) dispatch(setJuicySdkToken(token));
};

/** Tells the back end of the device that pays. No payment waits for it, or fails with it. */
export const reportDevice = async (dispatch: Dispatch, flag: boolean): Promise<void> => {
  if (!shouldEnableJuicyScore(flag)) return;
  // A failed scan is swallowed here, so the promise still resolves and the action below follows.
  await initializeJuicyScore(dispatch).catch(() => undefined);
  dispatch(CheckoutActions.sentJuicyScore());
};

import { decryptText, encryptText } from '@tavreno/common/frame/network/sealing/aesText';
import { getPocAESKey, getRcEncryptedFallbackKey } from '@tavreno/common/platform/buildConfig';
import { getPocAESEncryptedKey } from '../../shared/selectors/experiments';
import type { PartialSuiteState } from '../../shared/state/SuiteState';

/**
 * The key that the UPI check expects. It comes sealed with the remote configuration, or with the build while the host has
 * sent none. Open it when it is needed, and keep it nowhere.
 */
export const decryptRemoteAesKey = (state: PartialSuiteState): string =>
  decryptText(getPocAESEncryptedKey(state) || getRcEncryptedFallbackKey(), getPocAESKey());

/** Shows the UPI check that the request is made now, by the app. */
export const createEncryptedTimeString = (key: string): string => encryptText(String(Date.now()), key);

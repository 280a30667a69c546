import { PermissionsAndroid, type Permission } from 'react-native';
import { isAndroid } from './platform';

/** Asks for all of them at once. iOS asks by itself, when something needs a permission. */
export const askForPermissions = async (permissions: readonly string[]): Promise<boolean> => {
  if (!isAndroid()) return true;
  const answers = await PermissionsAndroid.requestMultiple([...permissions] as Permission[]);
  return Object.values(answers).every((answer) => answer === PermissionsAndroid.RESULTS.GRANTED);
};

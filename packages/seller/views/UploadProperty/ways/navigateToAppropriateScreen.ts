/*
 * Rebuilds the form’s stack up to a given step, so that going back passes through the earlier
 * ones.
 */
import { UPLOAD_PROPERTY_SEQUENCE, type UploadScreen } from '../state/UPLOAD_PROPERTY_SCREENS';

interface Steps {
  lastScreenName?: UploadScreen;
  navigation: { reset(state: { index: number; routes: { name: UploadScreen }[] }): void };
}

/** Opens a step of the form, with those before it beneath. */
export const navigateToAppropriateScreen = ({
  lastScreenName = 'BASIC_DETAILS',
  navigation,
}: Steps): void => {
  // An unknown name gives -1, raised to 0: only the first step opens. Index 2 gives three routes.
  const index = Math.max(0, UPLOAD_PROPERTY_SEQUENCE.indexOf(lastScreenName));
  const routes = UPLOAD_PROPERTY_SEQUENCE.slice(0, index + 1).map((name) => ({ name }));
  navigation.reset({ index, routes });
};

/*
 * Shows a picture and a heading that explain the deletion, with the buttons to go on or turn back
 * in the footer. It keeps no state and deletes nothing itself: both choices go to the handlers
 * from its props.
 */
import { StyleSheet } from 'react-native';
import { SECTIONS_HEADER } from '../../../shared/strings/SECTIONS_HEADER';
import { KitImage } from '../../../ui/images/KitImage';
import { Screen } from '../../../ui/screens/Screen';
import { ACCOUNT_IMAGES } from '../ACCOUNT_IMAGES';
import { DeletionButtons } from './DeletionButtons';
import { PageHeading } from './PageHeading';

interface AccountDeleteConfirmationProps {
  dark?: boolean;
  /**
   * This and `onBackToProfile` reach `DeletionButtons` through the rest of the props, so a prop
   * added here is passed on too unless it is taken out first.
   */
  onDelete: () => void;
  onBackToProfile: () => void;
}

/** Says what a deletion means before it begins. */
export const AccountDeleteConfirmation = ({ dark, ...actions }: AccountDeleteConfirmationProps) => (
  <Screen
    contentStyle={styles.content}
    dark={dark}
    footer={<DeletionButtons {...actions} />}
    testID="deleteConfirmation"
  >
    <KitImage resizeMode="contain" source={ACCOUNT_IMAGES.farewell} style={styles.picture} />
    <PageHeading data={SECTIONS_HEADER.DELETE_USER_ACCOUNT.DELETE_CONFIRMATION} />
  </Screen>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  picture: { width: 250, height: 170, alignSelf: 'center', marginVertical: 16 },
});

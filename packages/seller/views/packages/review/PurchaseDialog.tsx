/*
 * Tells the payer that the package is paid and offers two ways on: to the listing, or sending the
 * name of a helper. The typed name lives in local state until the send button hands it over.
 * Closing the dialog and judging the name are left to the callbacks.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { getPackageTitleName } from '../packageTitles';
import { paymentStatusConstant } from '../paymentStatusConstant';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';
import { ReviewDialog } from './ReviewDialog';

interface PurchaseDialogProps {
  /** The key of the package. */
  packageName?: string;
  /**
   * Gets the name without the spaces around it, so ' Asha ' arrives as 'Asha'. The button isn't
   * disabled for an empty field: nothing typed, or only spaces, arrives as an empty string that
   * the receiver has to handle.
   */
  onSubmitClick: (executiveName: string) => void;
  navigateToProfile: () => void;
  onClose: () => void;
}

/** The package is paid. Who was helped can say by whom. */
export const PurchaseDialog = ({
  packageName,
  onSubmitClick,
  navigateToProfile,
  onClose,
}: PurchaseDialogProps) => {
  // Filled by the field through `setName` but not handed back to it. It starts empty with each
  // mount, so a typed name is lost once the dialog is taken away.
  const [name, setName] = useState('');
  // `PKG_BENEFITS_START_SOON` is a function that puts the title of the package into its text; the
  // other two are used as they are.
  const { THANKS_FOR_PAYMENT, PKG_BENEFITS_START_SOON, GO_TO_MY_LISTING } = paymentStatusConstant;
  return (
    <ReviewDialog
      icon={<CircleCheck color={ROLES.light.success} size={56} />}
      onClose={onClose}
      text={PKG_BENEFITS_START_SOON(getPackageTitleName(packageName))}
      title={THANKS_FOR_PAYMENT}
    >
      <PrimaryButton onPress={navigateToProfile} testID="goToListing" title={GO_TO_MY_LISTING} />
      <View style={styles.question}>
        <RoleText tone="quiet">{REVIEW_TEXTS.EXECUTIVE_QUESTION}</RoleText>
        <FormInput
          onChangeText={setName}
          placeholder={REVIEW_TEXTS.EXECUTIVE_NAME}
          resourceId="executiveName"
          showCrossIcon={false}
          type="name"
        />
        <ActionButton
          containerStyle={styles.send}
          onPress={() => onSubmitClick(name.trim())}
          testID="sendExecutive"
          title={REVIEW_TEXTS.EXECUTIVE_SUBMIT}
          titleColor={ROLES.light.accent}
        />
      </View>
    </ReviewDialog>
  );
};

const styles = StyleSheet.create({
  question: { rowGap: 4, paddingTop: 16, borderTopWidth: 1, borderColor: ROLES.light.line },
  send: {
    height: 44,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ROLES.light.line,
    backgroundColor: ROLES.light.card,
  },
});

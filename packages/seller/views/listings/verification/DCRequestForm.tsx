/*
 * Explains a visit and offers one button to ask for it. It sends nothing itself: the press goes to
 * onSubmit, which ListingVerificationFlow fills with the actual request.
 */
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { VERIFY_CHOICES } from '../../shared/LISTING_CONSTANTS';

/** What a visit brings, before it is asked for: it uses up one of a few. */
export const DCRequestForm = ({ onSubmit }: { onSubmit: () => void }) => (
  <View style={styles.form}>
    <RoleText kind="heading" style={styles.text}>
      {VERIFY_CHOICES.DC_VERIFY}
    </RoleText>
    <RoleText style={styles.text} tone="quiet">
      {VERIFY_CHOICES.DC_FORM_INFO}
    </RoleText>
    <PrimaryButton
      onPress={onSubmit}
      style={styles.button}
      testID="requestVisit"
      title={VERIFY_CHOICES.DC_FORM_SUBMIT}
    />
  </View>
);

/**
 * The button's margin of 8 adds to the row gap of 12, so it stands 20 below the text.
 */
const styles = StyleSheet.create({
  form: { rowGap: 12 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
